namespace Quenvell.Data;

/// <summary>A task of the day.</summary>
public sealed class DailyTaskData
{
    public string Id = "";

    public DailyTaskTypeEnum DailyTaskType;

    /// <summary>The name of what the task watches, if it watches anything.</summary>
    public string? Target;

    public float CurrentValue;

    public float CompleteValue;

    /// <summary>The goals of a task in levels.</summary>
    public int[]? CompleteValueLevel;

    public int Experience;

    public bool IsComplete;

    public bool IsClaimed;

    public Dictionary<ResourceTypeEnum, double> Rewards = [];

    public int CurrentLevel;
}
