namespace Corvamere.Sounds;

/// <summary>What is built, put on or boosted.</summary>
internal static class BuildingSounds
{
    /// <summary>A breath in; after half a second something stands there.</summary>
    public static Sound Build() => Noise(0.6, Swell(0.5, 0.6)).Band(Glide(300, 1800, 0.5), 1.6).Louder(-15)
        .Add(Tone(0.55, Glide(Hz("D3"), Hz("D4"), 0.5), Swell(0.46, 0.55), Wave.Warm), db: -12)
        .Add(Tone(0.5, Drop(190, Hz("D2"), 0.03), Pluck(0.45, 0.004), Wave.Round), 0.5, -1)
        .Add(Bloom("D4 A4 D5 F#5", 1.3, 0.02), 0.5, -4).Add(Sparks(0.8, 10, 4, 10, 4), 0.55, -10).Room(1.3, -10);

    /// <summary>A wheel spins up an octave.</summary>
    public static Sound BoosterUp() => Spin("D4", "D5", 5, 19, 0.85).Add(Strum("D5 A5 D6", 0.05, 0.6, 0.4), 0.8, -2).Room(0.9, -15);

    /// <summary>And runs down.</summary>
    public static Sound BoosterDown() => Spin("D5", "D4", 17, 4, 0.95).Room(0.7, -16);

    /// <summary>Two latches, then a first breath of thrust.</summary>
    public static Sound PutOn() => Knock("D4", 0.09).Add(Knock("A4", 0.09), 0.09)
        .Add(Noise(0.7, Swell(0.16, 0.7)).Band(Glide(500, 1700, 0.4), 1), 0.17, -13)
        .Add(Tone(0.6, Glide(Hz("D4"), Hz("A4"), 0.22), Swell(0.2, 0.6), Wave.Warm), 0.17, -6)
        .Add(Glass(Hz("E6"), 0.5, 0.3), 0.36, -9).Room(0.7, -16);

    /// <summary>Thrust fades, a latch opens.</summary>
    public static Sound RunOut() => Tone(0.6, Glide(Hz("A4"), Hz("D4"), 0.4), Swell(0.05, 0.6), Wave.Warm).Louder(-6)
        .Add(Noise(0.5, Swell(0.04, 0.5)).Band(Glide(1500, 350, 0.4), 1), db: -14)
        .Add(Knock("A3", 0.12), 0.48, -2).Room(0.6, -17);

    private static Sound Spin(string from, string to, double slow, double fast, double seconds)
    {
        var faster = Math.Log(fast / slow) / seconds;
        var turning = new Curve(t => 0.55 - 0.45 * Math.Cos(Math.Tau * slow * (Math.Exp(faster * t) - 1) / faster));
        return Tone(seconds + 0.1, Glide(Hz(from), Hz(to), seconds), Hold(0.06, seconds + 0.1, 0.15) * turning, Wave.Warm);
    }
}
