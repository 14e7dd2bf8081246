namespace Corvamere.Sounds;

/// <summary>Dice, stars and colliding particles.</summary>
internal static class ImpactSounds
{
    /// <summary>Five bounces, each lower and sooner.</summary>
    public static Sound Dice()
    {
        var dice = Sound.Mono;
        foreach (var (at, note, db) in new[] { (0, "D4", 0), (0.26, "F#4", -3), (0.43, "D4", -6), (0.54, "A4", -9), (0.61, "D4", -13) })
            dice.Add(Knock(note, 0.11).Add(Noise(0.02, Pluck(0.018, 0.001)).Band(2400, 1), db: -10), at, db);
        return dice.Room(0.5, -14);
    }

    /// <summary>A flash, a very polite thunder, and falling ash.</summary>
    public static Sound Explosion() => Noise(3.2, Pluck(3, 0.012)).Low(Drop(5200, 160, 0.16)).Louder(-5)
        .Add(Tone(1.8, Drop(210, 49, 0.09), Pluck(1.7, 0.008), Wave.Warm).Soften(2), db: 1)
        .Add(Bloom("D3 A3 D4 A4", 2.6, 0.3), 0.2, -9).Add(Sparks(2.2, 30, 0, 10, 17, 0.4), 0.3, -12)
        .High(38).Soften(1.4).Room(2.5, -8);

    /// <summary>A particle sets out.</summary>
    public static Sound Shot() => Tone(0.22, Drop(Hz("D6"), Hz("D4"), 0.035), Pluck(0.22, 0.003), Wave.Hollow)
        .Add(Noise(0.12, Pluck(0.12, 0.004)).Band(Glide(3000, 900, 0.1), 1.5), db: -12).Room(0.5, -16);

    /// <summary>And becomes many.</summary>
    public static Sound Collision() => Knock("D4", 0.2).Add(Noise(0.1, Pluck(0.1, 0.001)).Band(2600, 0.9), db: -12)
        .Add(Sparks(0.5, 16, 2, 12, 21, 0.2), db: -1).Room(0.8, -14);
}
