namespace Quenvell.Game;

/// <summary>The player has upgraded a black hole.</summary>
public sealed class UpgradeBlackHoleSignal
{
    public string UID = "";

    public BlackHoleStateEnum State;

    public bool IsTwoStepUpgrade;
}

/// <summary>Opens the upgrades of a black hole.</summary>
public sealed class UpgradeBlackHoleWindowSignal : WindowSignal
{
    public GalaxySectorData? GalaxySectorData;
}
