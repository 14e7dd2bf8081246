namespace Quenvell.Game;

/// <summary>Raised when the player is back after a pause.</summary>
public sealed class AFKSignal;

/// <summary>Raised when something that took its time is done. A player who was away is told when they come back, and can go there.</summary>
public sealed record ReadySignal(Promise Kept);

/// <summary>Raised when the player leaves the report about their absence while something in it still waits for them.</summary>
public sealed record ReportLeftSignal(AbsenceReport Report);

/// <summary>Pays offline income a second time.</summary>
public sealed class ClaimOfflineResourcesSignal
{
    public Dictionary<ResourceTypeEnum, int> OfflineResources = [];
}

/// <summary>Shows what came in while the player was away.</summary>
public sealed class OpenOfflineRewardsWindowSignal(AbsenceReport report) : WindowSignal(WindowTypeEnum.OfflineRewardsWindow)
{
    public AbsenceReport Report => report;
}
