namespace Corvamere.Engine;

/// <summary>What the game tells a figure by name; its rules for changing states read it.</summary>
public sealed class AnimationParameters
{
    private readonly Dictionary<string, float> _values = [];
    private readonly HashSet<string> _triggers = [];

    /// <summary>A number; 0 until it is set.</summary>
    public float this[string name]
    {
        get => _values.GetValueOrDefault(name);
        set => _values[name] = value;
    }

    public bool Is(string name) => this[name] != 0;

    public void Set(string name, bool value) => this[name] = value ? 1 : 0;

    /// <summary>Holds until a rule has used it.</summary>
    public void Trigger(string name) => _triggers.Add(name);

    /// <summary>Whether it was triggered; asking uses it up.</summary>
    public bool Take(string name) => _triggers.Remove(name);

    internal void Clear()
    {
        _values.Clear();
        _triggers.Clear();
    }
}
