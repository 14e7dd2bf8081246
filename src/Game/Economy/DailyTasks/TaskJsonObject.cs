namespace Quenvell.Data;

public sealed class TaskJsonObject
{
    public List<TaskItemJsonObject> Tasks { get; set; } = [];
}

/// <summary>The definition of a daily task.</summary>
public sealed class TaskItemJsonObject
{
    public string Id { get; set; } = "";

    /// <summary>The name of what the task counts, if its kind leaves a choice.</summary>
    public string? Target { get; set; }

    /// <summary>The goal of a task without levels.</summary>
    public int CompleteValue { get; set; }

    /// <summary>The goals of the levels, if the task has levels.</summary>
    public List<int>? CompleteValueArray { get; set; }

    public int Experience { get; set; }

    public Dictionary<ResourceTypeEnum, double>? Rewards { get; set; }
}
