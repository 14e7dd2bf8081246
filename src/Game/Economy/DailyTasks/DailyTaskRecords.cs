namespace Quenvell.Data;

public sealed class DailyTaskData
{
    public string Id = "";

    public DailyTaskTypeEnum DailyTaskType;

    /// <summary>The name of the resource or structure that the task counts, if it counts one.</summary>
    public string? Target;

    public float CurrentValue;

    public float CompleteValue;

    /// <summary>The goals of the levels, if the task has levels.</summary>
    public int[]? CompleteValueLevel;

    public int Experience;

    public bool IsComplete;

    public bool IsClaimed;

    public Dictionary<ResourceTypeEnum, double> Rewards = [];

    public int CurrentLevel;
}
