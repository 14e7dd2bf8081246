namespace Quenvell.Game;

/// <summary>The player claims a task.</summary>
public sealed class DailyTaskClaimSignal
{
    public string Id = "";
}

/// <summary>The player claims a task after a video.</summary>
public sealed class DailyTaskAdsClaimSignal
{
    public string Id = "";
}

/// <summary>How many seconds were played since the last time.</summary>
public sealed class TimeSpendDailyTaskSignal
{
    public float Value;
}

/// <summary>The player has spent resources. The amounts are negative.</summary>
public sealed class SpendResourcesDailyTaskSignal
{
    public Dictionary<ResourceTypeEnum, int> Resource = [];
}

/// <summary>A task has come further.</summary>
public sealed class DailyTaskWindowUpdateSignal;

/// <summary>Opens or closes the tasks of the day.</summary>
public sealed class DailyTasksWindowSignal : WindowSignal;
