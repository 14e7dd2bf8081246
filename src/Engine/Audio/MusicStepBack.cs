namespace Corvamere.Engine;

/// <summary>The music makes room for what matters more, softly, and comes back after it. The deepest step counts; they don't
/// add up.</summary>
internal sealed class MusicStepBack
{
    private const double Down = 0.25, Up = 1, Longest = 1.2;

    private readonly List<(double From, double To, double Depth)> _steps = [];

    public void Add(AudioClip clip, double now)
    {
        if (clip.Group.StepBack <= 0) return;
        _steps.Add((now, now + Math.Min(clip.Seconds, Longest), 1 - Math.Pow(10, -clip.Group.StepBack / 20)));
    }

    public float Volume(double now)
    {
        var depth = 0.0;
        for (var i = _steps.Count - 1; i >= 0; i--)
        {
            var (from, to, deepest) = _steps[i];
            if (now > to + Up) _steps.RemoveAt(i);
            else depth = Math.Max(depth, deepest * Ease((now - from) / Down) * Ease((to + Up - now) / Up));
        }
        return (float)(1 - depth);
    }

    private static double Ease(double way) => 0.5 - 0.5 * Math.Cos(Math.PI * Math.Clamp(way, 0, 1));
}
