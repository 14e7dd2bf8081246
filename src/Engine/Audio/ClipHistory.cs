namespace Corvamere.Engine;

/// <summary>How often a clip came lately. That decides when it may come again, with which take and how softly.</summary>
internal sealed class ClipHistory(AudioClip clip)
{
    private const double MostTired = 8;

    // Past the last take the tune falls back some steps and climbs again, each time from elsewhere. It does so by count,
    // not by chance, so that two clips which share a tune stay together.
    private static readonly int[] Falls = [4, 6, 3, 5];

    private int _take;
    private int _fall;
    private double _tired;
    private double _lastPlayed = double.NegativeInfinity;
    private double _free = double.NegativeInfinity;

    /// <summary>When it may sound: now or up to two gaps later. Null when enough of its kind are waiting.</summary>
    public double? Reserve(double now)
    {
        if (now - _lastPlayed > clip.Rest) (_take, _fall, _tired) = (0, 0, 0);
        var gap = clip.Group.Gap * (1 + _tired / 4);
        var at = Math.Max(now, _free);
        if (at - now > 2.01 * gap) return null;
        _free = at + gap;
        return at;
    }

    public (int Take, float Volume) Next(double now, SeededRandom random)
    {
        var take = clip.Rest > 0 ? _take : random.Below(clip.Files.Count);
        var volume = (float)Math.Pow(10, -_tired / 20);
        _take++;
        if (_take >= clip.Files.Count) _take = Math.Max(0, clip.Files.Count - Falls[_fall++ % Falls.Length]);
        _tired = Math.Min(MostTired, _tired + clip.Tiring);
        _lastPlayed = now;
        return (take, volume);
    }
}
