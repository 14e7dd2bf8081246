namespace Quenvell.Data;

/// <summary>The daily tasks of one kind.</summary>
public sealed class TaskJsonObject
{
    public List<TaskItemJsonObject> Tasks { get; set; } = [];
}

/// <summary>A daily task that the day may choose.</summary>
public sealed class TaskItemJsonObject
{
    public string Id { get; set; } = "";

    /// <summary>What it counts, where its kind leaves a choice.</summary>
    public string? Target { get; set; }

    /// <summary>How much there is to do, unless there are steps.</summary>
    public int CompleteValue { get; set; }

    /// <summary>How much there is to do, step by step.</summary>
    public List<int>? CompleteValueArray { get; set; }

    public int Experience { get; set; }

    public Dictionary<ResourceTypeEnum, double>? Rewards { get; set; }
}
