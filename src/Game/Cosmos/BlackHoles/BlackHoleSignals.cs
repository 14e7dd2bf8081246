namespace Quenvell.Game;

/// <summary>Makes a black hole grow by one state.</summary>
public sealed class UpgradeBlackHoleSignal
{
    public string UID = "";

    public BlackHoleStateEnum State;

    public bool IsTwoStepUpgrade;
}

/// <summary>A star around the current black hole has ended.</summary>
public sealed class BlackHoleProgressSignal;

/// <summary>A star has become a black hole.</summary>
public sealed class BlackHoleCreationSignal
{
    public string UID = "";
}

/// <summary>A black hole has grown, and its new state is saved.</summary>
public sealed class UpgradeBlackHoleStateAfterUpgrade
{
    public string UID = "";

    public BlackHoleStateEnum State;
}
