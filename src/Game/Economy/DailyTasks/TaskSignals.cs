namespace Quenvell.Game;

public sealed class DailyTaskClaimSignal
{
    public string Id = "";
}

/// <summary>Claims a task after a video, which doubles the reward.</summary>
public sealed class DailyTaskAdsClaimSignal
{
    public string Id = "";
}

/// <summary>Reports how many seconds were played since the last such signal.</summary>
public sealed class TimeSpendDailyTaskSignal
{
    public float Value;
}

/// <summary>Raised when the player has spent resources. The amounts are negative.</summary>
public sealed class SpendResourcesDailyTaskSignal
{
    public Dictionary<ResourceTypeEnum, int> Resource = [];
}

/// <summary>Raised when the progress of a task has changed.</summary>
public sealed class DailyTaskWindowUpdateSignal;

public sealed class DailyTasksWindowSignal() : WindowSignal(WindowTypeEnum.DailyTasksWindow);
