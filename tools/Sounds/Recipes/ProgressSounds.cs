namespace Corvamere.Sounds;

/// <summary>Missions and marked points, from the open fifths of the title: D A E B.</summary>
internal static class ProgressSounds
{
    public static Sound MissionAccomplished() => Strum("D5 A5 E6 B6", 0.1, 0.9, 0.4)
        .Add(Bell(Hz("F#6"), 1.4, 0.3), 0.46, -3).Add(Bloom("D4 A4 D5 F#5", 1.9, 0.12), 0.1, -4)
        .Add(Sparks(1.2, 14, 6, 12, 6), 0.5, -10).Room(1.8, -8);

    /// <summary>A ping, and its answer from further up.</summary>
    public static Sound ReachPoint() => Glass(Hz("A5"), 0.5, 0.3, 0.004).Add(Glass(Hz("E6"), 0.7, 0.3, 0.004), 0.13, -2)
        .Add(Bloom("A4 E5", 0.6, 0.03), 0.13, -10).Room(1.0, -10);
}
