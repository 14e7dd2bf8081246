namespace Corvamere.Sounds;

/// <summary>Buttons and claims: felt more than heard.</summary>
internal static class InterfaceSounds
{
    public static Sound BigButton(int take) => Press("D5", 0.1, take);

    public static Sound Button(int take) => Press("A5", 0.07, take);

    /// <summary>A handful of coins made of light.</summary>
    public static Sound Claim() => Strum("D6 F#6 A6 D7", 0.045, 0.5, 0.45)
        .Add(Tone(0.16, Drop(Hz("A4") * 1.3, Hz("A4"), 0.01), Pluck(0.16), Wave.Round), db: -3)
        .Add(Sparks(0.5, 9, 7, 12, 9, 0.18), 0.14, -7).Room(0.9, -11);

    /// <summary>A clock in a hurry, and its bell.</summary>
    public static Sound SpeedUp()
    {
        var clock = Sound.Mono;
        for (var n = 0; n < 9; n++) clock.Add(Glass(Step(n - 3), 0.07, 0.5), 0.42 * Math.Pow(n / 9.0, 0.75), -9 + n * 0.5);
        return clock.Add(Strum("D6 A6", 0.03, 0.7, 0.35), 0.45).Room(0.8, -16);
    }

    private static Sound Press(string note, double fall, int take) =>
        Tone(fall, Drop(Hz(note) * 1.35, Hz(note), 0.006 + 0.001 * take), Pluck(fall, 0.003), Wave.Round)
            .Add(Noise(0.014, Pluck(0.014, 0.002), take + 1).Band(2300 + 200 * take, 1.2), db: -5);
}
