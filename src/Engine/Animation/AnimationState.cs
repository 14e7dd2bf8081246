namespace Corvamere.Engine;

/// <summary>Something that a figure does: how long it takes, whether it goes on, and what happens at points on the way.</summary>
public sealed class AnimationState(string name, float seconds, bool isLooped = false)
{
    private readonly List<(float At, Action Reached)> _marks = [];

    public string Name => name;

    public float Seconds => seconds;

    public bool IsLooped => isLooped;

    /// <summary>Called each time that this share of the state has been played, and at the latest at its end.</summary>
    public AnimationState Mark(float at, Action reached)
    {
        _marks.Add((at, reached));
        return this;
    }

    internal void Pass(float from, float to)
    {
        foreach (var (at, reached) in _marks)
        {
            if (at > from && at <= to) reached();
        }
    }
}
