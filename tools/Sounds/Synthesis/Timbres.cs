namespace Corvamere.Sounds;

/// <summary>The basic sounds from which all others are made.</summary>
internal static class Timbres
{
    public static Sound Tone(double seconds, Curve hertz, Curve loudness, Wave? wave = null, double phase = 0)
    {
        wave ??= Wave.Sine;
        return Draw(seconds, hertz, loudness, (pitch, _) => wave.At(phase += pitch / Sound.Rate));
    }

    public static Sound Noise(double seconds, Curve loudness, int seed = 1)
    {
        var random = new Random(seed);
        return Draw(seconds, 0, loudness, (_, _) => random.NextDouble() * 2 - 1);
    }

    /// <summary>A struck glass bar whose high partials fade at once. It is used for everything that glows.</summary>
    public static Sound Glass(Curve hertz, double fall, double bright = 0.5, double rise = 0.002) =>
        Tone(fall + rise, hertz, Pluck(fall, rise))
            .Add(Tone(fall * 0.6, hertz * 2, Pluck(fall * 0.55, rise)), db: -22 + 10 * bright)
            .Add(Tone(fall * 0.3, hertz * 2.756, Pluck(fall * 0.28, rise)), db: -26 + 16 * bright)
            .Add(Tone(fall * 0.1, hertz * 5.404, Pluck(fall * 0.09, rise)), db: -32 + 18 * bright);

    /// <summary>A bell with a warm body. It is used for rewards and for distant things.</summary>
    public static Sound Bell(double hertz, double fall, double bright = 0.5) =>
        Modulated(fall, hertz, 2, Pluck(fall * 0.5) * (1.6 * bright), Pluck(fall, 0.004))
            .Add(Modulated(fall * 0.4, hertz, 3.5, Pluck(fall * 0.2) * bright, Pluck(fall * 0.35, 0.003)), db: -14);

    /// <summary>A tone that drops to its pitch. It is used for things that are touched, closed or stepped on.</summary>
    public static Sound Knock(string note, double fall) =>
        Tone(fall, Drop(Hz(note) * 1.6, Hz(note), 0.008), Pluck(fall), Wave.Round)
            .Add(Tone(fall / 3, Hz(note) * 3.9, Pluck(fall / 3)), db: -14);

    /// <summary>A soft chord that fades. It is used for success.</summary>
    public static Sound Bloom(string notes, double fall, double rise)
    {
        var bloom = Sound.Mono;
        foreach (var (n, hertz) in Chord(notes).Index()) bloom.Add(Tone(fall + rise, hertz, Pluck(fall, rise), Wave.Warm), db: -6 - 1.5 * n);
        return bloom;
    }

    /// <summary>Glass notes one after the other.</summary>
    public static Sound Strum(string notes, double gap, double fall, double bright)
    {
        var strum = Sound.Mono;
        foreach (var (n, hertz) in Chord(notes).Index()) strum.Add(Glass(hertz, fall, bright), n * gap);
        return strum;
    }

    /// <summary>Random short and high notes of the scale, which become rarer towards the end.</summary>
    public static Sound Sparks(double seconds, int count, int low, int high, int seed, double fall = 0.25)
    {
        var random = new Random(seed);
        var sparks = Sound.Mono;
        for (var i = 0; i < count; i++)
        {
            var at = seconds * Math.Pow(random.NextDouble(), 1.4);
            sparks.Add(Glass(Step(random.Next(low, high + 1)), fall, 0.3, 0.004), at, -8 - 10 * at / seconds - 6 * random.NextDouble());
        }

        return sparks;
    }

    /// <summary>A tone that is modulated by another one. Whole ratios sound clear, others metallic.</summary>
    private static Sound Modulated(double seconds, Curve hertz, double ratio, Curve depth, Curve loudness)
    {
        double carrier = 0, modulator = 0;
        return Draw(seconds, hertz, loudness, (pitch, t) =>
        {
            carrier += pitch / Sound.Rate;
            modulator += pitch * ratio / Sound.Rate;
            return Wave.Sine.At(carrier + depth[t] / Math.Tau * Wave.Sine.At(modulator));
        });
    }

    private static Sound Draw(double seconds, Curve hertz, Curve loudness, Func<double, double, double> next)
    {
        var samples = new float[(int)Math.Round(seconds * Sound.Rate)];
        var (pitches, gains) = (hertz.Over(samples.Length), loudness.Over(samples.Length));
        for (var i = 0; i < samples.Length; i++) samples[i] = (float)(gains[i] * next(pitches[i], i / (double)Sound.Rate));
        return new Sound(samples);
    }
}
