namespace Quenvell.Game;

/// <summary>The player has upgraded a black hole.</summary>
public sealed class UpgradeBlackHoleSignal
{
    public string UID = "";

    public BlackHoleStateEnum State;

    public bool IsTwoStepUpgrade;
}

/// <summary>A star around the black hole that the player is at has ended.</summary>
public sealed class BlackHoleProgressSignal;

/// <summary>Opens the upgrades of a black hole.</summary>
public sealed class UpgradeBlackHoleWindowSignal : WindowSignal
{
    public GalaxySectorData? GalaxySectorData;
}

/// <summary>A star has become a black hole.</summary>
public sealed class BlackHoleCreationSignal
{
    public string UID = "";
}

/// <summary>A black hole is larger now, and saved.</summary>
public sealed class UpgradeBlackHoleStateAfterUpgrade
{
    public string UID = "";

    public BlackHoleStateEnum State;
}
