namespace Corvamere.Sounds;

/// <summary>The cells are a scale, so the sequence is a tune: blown when it shows, struck when tapped, stepped on at the end.</summary>
internal static class MemoryGameSounds
{
    public static Sound Reveal(int cell) =>
        Tone(0.34, Step(cell - 2), Swell(0.035, 0.34), Wave.Round).Add(Glass(Step(cell + 3), 0.2, 0.1, 0.01), db: -14).Room(0.6, -16);

    public static Sound Right(int cell) =>
        Glass(Step(cell - 2), 0.45, 0.6).Add(Tone(0.1, Step(cell - 7), Pluck(0.1), Wave.Round), db: -4).Room(0.5, -18);

    public static Sound Land(int cell) => Knock("D4", 0.09).Louder(-3).Add(Glass(Step(cell - 2), 0.3, 0.5), 0.006).Room(0.5, -17);

    /// <summary>A shrug, not a scolding.</summary>
    public static Sound Wrong() => Knock("B3", 0.16).Add(Knock("F#3", 0.3), 0.13, 1)
        .Add(Tone(0.3, Glide(Hz("B4"), Hz("F#4"), 0.14), Swell(0.03, 0.3), Wave.Round), 0.02, -8).Room(0.4, -18);

    public static Sound Jump() => Tone(0.26, Glide(Hz("A4"), Hz("F#5"), 0.2), Swell(0.05, 0.26), Wave.Round)
        .Add(Noise(0.26, Swell(0.08, 0.26)).Band(Glide(700, 2400, 0.2), 1.2), db: -8);

    /// <summary>The cell breaks, its splinters ring in the scale, and somebody falls for a long time.</summary>
    public static Sound Shatter()
    {
        var glass = Noise(0.12, Pluck(0.1, 0.002)).Band(3200, 0.8).Louder(-8).Add(Knock("D3", 0.3));
        var random = new Random(8);
        for (var n = 0; n < 34; n++)
        {
            var at = 0.9 * Math.Pow(random.NextDouble(), 2.2);
            var pitch = Step(random.Next(2, 13)) * (1 + 0.02 * random.NextDouble());
            glass.Add(Glass(pitch, 0.1 + 0.2 * random.NextDouble(), 0.8), at, -9 - 14 * at);
        }

        return glass.Add(Tone(1.1, Glide(Hz("D5"), Hz("D3"), 1.1), Swell(0.15, 1.1), Wave.Round), 0.12, -14).Room(0.9, -15);
    }

    /// <summary>Ready, go.</summary>
    public static Sound Start() => Glass(Hz("A4"), 0.22, 0.4).Add(Glass(Hz("D5"), 0.6, 0.5), 0.16, 2)
        .Add(Bloom("D4 A4", 0.5, 0.02), 0.16, -7).Room(0.6, -16);

    public static Sound Passed() => Strum("A5 B5 D6", 0.085, 0.6, 0.4).Add(Bloom("D4 F#4 A4", 0.9, 0.04), 0.16, -6).Room(0.9, -11);

    /// <summary>Three bells sit down.</summary>
    public static Sound Failed() => Bell(Hz("B4"), 0.8, 0.3).Add(Bell(Hz("A4"), 0.8, 0.3), 0.2, -1).Add(Bell(Hz("E4"), 1.3, 0.25), 0.42)
        .Add(Bloom("A3 E4", 1.3, 0.1), 0.42, -6).Room(1.2, -10);

    /// <summary>The title's fifths, running.</summary>
    public static Sound WinStreak() => Strum("D5 A5 E6 B6", 0.055, 0.5, 0.5).Add(Strum("F#6 A6 D7", 0.055, 0.8, 0.4), 0.24)
        .Add(Bloom("D4 A4 D5 F#5", 1.3, 0.05), 0.2, -5).Add(Sparks(1.1, 18, 7, 13, 12), 0.3, -8).Room(1.3, -9);

    /// <summary>Tick, tock: a loop of one second.</summary>
    public static Sound Ticking() => Sound.Ring(1, 1).Add(Knock("F#5", 0.05), 0.25).Add(Knock("D5", 0.05), 0.75, -2).Band(1100, 0.6);
}
