namespace Quenvell.Data;

/// <summary>The progress of an epoch.</summary>
public sealed class GameProgressLevelData
{
    public bool IsActive;

    public bool IsProgressLocked;

    public Dictionary<ResourceTypeEnum, double> PackedResources = [];
}
