namespace Corvamere.Sounds;

/// <summary>Particles: glass that climbs when they are gained and runs down when they are given.</summary>
internal static class ParticleSounds
{
    /// <summary>A bubble drawn in, and the glass it lands in.</summary>
    public static Sound Collect(int step) =>
        Glass(Glide(Step(step) * 0.8, Step(step), 0.028), 0.32, 0.35, 0.004).Add(Tone(0.06, Step(step - 5), Pluck(0.06, 0.004)), db: -6);

    /// <summary>A load runs down into the well, which closes over it.</summary>
    public static Sound Unload() => Pour(14, 0.62, 7, -5)
        .Add(Noise(0.9, Swell(0.55, 0.9)).Band(Glide(2200, 300, 0.8), 1.5), db: -20)
        .Add(Tone(0.5, Drop(Hz("A3"), Hz("D3"), 0.05), Pluck(0.5, 0.01), Wave.Round), 0.6, 2)
        .Add(Bloom("D4 A4 D5", 0.9, 0.03), 0.62, -8)
        .Room(1.1, -13);

    /// <summary>Its small sister.</summary>
    public static Sound UnloadField() => Pour(7, 0.34, 5, -1)
        .Add(Tone(0.35, Drop(Hz("D5"), Hz("A4"), 0.03), Pluck(0.35, 0.008), Wave.Round), 0.32, -3)
        .Room(0.7, -17);

    /// <summary>A spark leaves.</summary>
    public static Sound ExperienceStart() =>
        Tone(0.14, Glide(Hz("A4"), Hz("A5"), 0.09), Swell(0.05, 0.14), Wave.Round)
            .Add(Noise(0.14, Swell(0.04, 0.14)).Band(Glide(1200, 3000, 0.1), 2), db: -14);

    /// <summary>And arrives.</summary>
    public static Sound ExperienceFinish(int step) => Glass(Step(step + 3), 0.24, 0.35, 0.003).Room(0.5, -18);

    /// <summary>Everything is pulled in, faster and faster, for just over a second.</summary>
    public static Sound AutoCollect()
    {
        const double full = 1.05;
        var rush = Noise(full, Swell(1.0, full)).Band(Glide(260, 2600, full), 1.4).Louder(-14);
        for (var n = 0; n < 22; n++)
            rush.Add(Glass(Step(n / 2 - 4 + n % 2 * 2), 0.16, 0.2, 0.004), 1.02 * Math.Pow((n + 1) / 23.0, 0.6), -20 + n * 0.7);
        return rush.Add(Tone(full, Glide(Hz("D3"), Hz("D4"), full), Swell(0.98, full), Wave.Warm), db: -12).Room(0.5, -18);
    }

    /// <summary>A golden bell with sparks: the most precious thing that one can pick up.</summary>
    public static Sound StarCore() =>
        Bell(Hz("D5"), 2.2, 0.5).Add(Bell(Hz("A5"), 1.8, 0.4), 0.09, -5).Add(Bell(Hz("F#6"), 1.4, 0.3), 0.18, -9)
            .Add(Bloom("D4 A4", 1.6, 0.08), db: -9).Add(Sparks(1.1, 12, 5, 12, 3), 0.2, -8).Room(1.8, -8);

    private static Sound Pour(int count, double seconds, int top, int bottom)
    {
        var pour = Sound.Mono;
        for (var n = 0; n < count; n++)
        {
            var hertz = Step(top + (bottom - top) * n / (count - 1));
            var drop = Tone(0.2, Glide(hertz, hertz * 0.94, 0.2), Pluck(0.2, 0.003), Wave.Round).Add(Glass(hertz, 0.16, 0.4), db: -8);
            pour.Add(drop, seconds * Math.Pow(n / (double)count, 0.8), -8 + 4.0 * n / count);
        }

        return pour;
    }
}
