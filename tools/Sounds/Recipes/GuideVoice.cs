/*
 * Turns a seed into a short babbled line. The constructor lays out 6 to 11 syllables in order of
 * time, and Speak then renders them: a throat tone, three resonances cut from it, and noises for
 * consonants. Pitch, mouth and loudness are curves that look up the current syllable through At,
 * so the list must be complete, sorted and not empty before Speak runs.
 */
namespace Corvamere.Sounds;

/// <summary>The guide's voice, which babbles quickly and cheerfully in the key of the music, without words.</summary>
internal sealed class GuideVoice
{
    private static readonly double[][] Mouths = // Resonances of the vowels a, e, i, o and u.
        [[900, 1450, 2900], [600, 2150, 2900], [360, 2600, 3400], [600, 1000, 2800], [400, 850, 2600]];

    /// <summary>
    /// Paired by index with the three frequencies of each vowel, so both tables must keep the same
    /// length.
    /// </summary>
    private static readonly (double Sharpness, double Db)[] Resonances = [(5, 0), (9, -4), (10, -11)];

    private readonly List<Syllable> _line = [];
    private readonly Random _random;
    /// <summary>
    /// Start of the next syllable while the line is being built, and the end of the whole line
    /// afterwards.
    /// </summary>
    private readonly double _end;

    private GuideVoice(int seed)
    {
        _random = new Random(seed * 7 + 3);
        for (var left = _random.Next(6, 12); left > 0; left--)
        {
            var isLast = left == 1;
            // The others lie on steps -7 to -4, so -3 ends above them all and -8, for seeds
            // divisible by 3, below.
            var pitch = Step(isLast ? seed % 3 == 0 ? -8 : -3 : _random.Next(-7, -3)); // Most lines end upwards.
            var stress = isLast ? 1 : 0.6 + 0.4 * _random.NextDouble();
            _line.Add(new Syllable(_end, pitch, Mouths[_random.Next(5)], stress, IsClosed: _line.Count == 0 || _random.Next(5) < 2));
            _end += 0.08 + 0.05 * _random.NextDouble() + (isLast ? 0.1 : 0);
        }
    }

    public static Sound Line(int seed) => new GuideVoice(seed).Speak();

    private Sound Speak()
    {
        var throat = Tone(_end + 0.06, Slide(s => s.Pitch, 0.05) * Wobble(0.015, 6), new Curve(Breath), Wave.Throat);
        var voice = throat.Copy().Low(420).Louder(-14);
        // Each filter gets its own copy, so that all resonances start from the same unfiltered
        // throat.
        foreach (var (n, (sharpness, db)) in Resonances.Index())
            voice.Add(throat.Copy().Band(Slide(s => s.Mouth[n], 0.045), sharpness), db: db);
        foreach (var (n, syllable) in _line.Index().Where(s => s.Item.IsClosed)) // Consonants.
            voice.Add(Noise(0.03, Swell(0.006, 0.03), n).Band(1200 + 2800 * _random.NextDouble(), 2), syllable.Start, -12);
        return voice.Low(7000).High(170).Room(0.25, -20);
    }

    /// <summary>The mouth closes before some syllables, and only partly before the others.</summary>
    private double Breath(double t)
    {
        var n = At(t);
        var now = _line[n];
        var nextStart = _end;
        var nextIsClosed = true;
        if (n + 1 < _line.Count) (nextStart, nextIsClosed) = (_line[n + 1].Start, _line[n + 1].IsClosed);
        // A closed syllable opens 12 ms late, which leaves room for the consonant placed at its
        // start.
        var opening = Ease((t - now.Start - (now.IsClosed ? 0.012 : 0)) / 0.02);
        var closing = Ease((nextStart - t) / 0.025);
        return now.Stress * Shut(opening, now.IsClosed) * Shut(closing, nextIsClosed);

        static double Shut(double open, bool isClosed) => isClosed ? open : 0.45 + 0.55 * open;
    }

    /// <summary>
    /// Glides from the previous syllable's value once the current one starts. The first has no
    /// predecessor and uses its own value, so it stays level.
    /// </summary>
    private Curve Slide(Func<Syllable, double> value, double seconds) => new(t =>
    {
        var n = At(t);
        var from = value(_line[Math.Max(0, n - 1)]);
        return from + (value(_line[n]) - from) * Ease((t - _line[n].Start) / seconds);
    });

    /// <summary>
    /// Before the first start FindLastIndex gives -1, which is raised to 0.
    /// </summary>
    private int At(double t) => Math.Max(0, _line.FindLastIndex(s => s.Start <= t));

    private sealed record Syllable(double Start, double Pitch, double[] Mouth, double Stress, bool IsClosed);
}
