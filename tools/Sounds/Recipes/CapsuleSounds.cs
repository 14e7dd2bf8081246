namespace Corvamere.Sounds;

internal static class CapsuleSounds
{
    /// <summary>A knock on glass. Each further tap has more cracks.</summary>
    public static Sound Tap(int tap)
    {
        var tapped = Knock("D4", 0.1).Add(Glass(Step(tap), 0.4, 1), db: -3);
        var random = new Random(tap + 20);
        for (var n = 0; n < 3 + 5 * tap; n++)
        {
            var crack = Noise(0.01, Pluck(0.008, 0.001), n).Band(1800 + 2500 * random.NextDouble(), 4);
            tapped.Add(crack, 0.015 + 0.14 * random.NextDouble(), -4);
        }

        return tapped.Room(0.6, -16);
    }

    /// <summary>Two detuned tones that meet at 0.6 s, when the glass breaks.</summary>
    public static Sound Open() => Doubt(0.955).Add(Doubt(1.045))
        .Add(Noise(0.09, Pluck(0.08, 0.002)).Band(2800, 0.8), 0.6, -9).Add(Knock("D3", 0.25), 0.6)
        .Add(Strum("D5 A5 D6 F#6", 0.04, 1.0, 0.45), 0.61, -2).Add(Bloom("D4 A4 D5", 1.4, 0.03), 0.61, -5)
        .Add(Sparks(0.9, 16, 5, 12, 15), 0.62, -8).Room(1.5, -9);

    /// <summary>One drop shrinks, then the next one grows until 0.4 s.</summary>
    public static Sound NextDrop() => Tone(0.2, Glide(Hz("D5"), Hz("D4"), 0.2), Swell(0.03, 0.2), Wave.Round).Louder(-8)
        .Add(Tone(0.2, Glide(Hz("D4"), Hz("A5"), 0.2), Swell(0.17, 0.2), Wave.Round), 0.2, -6)
        .Add(Strum("A5 D6", 0.03, 0.6, 0.45), 0.39).Room(0.8, -15);

    private static Sound Doubt(double detuned) =>
        Tone(0.62, Glide(Hz("A4") * detuned, Hz("A4"), 0.6), Swell(0.56, 0.62), Wave.Hollow).Louder(-9);
}
