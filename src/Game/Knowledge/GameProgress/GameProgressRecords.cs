namespace Quenvell.Data;

/// <summary>How far an epoch is filled.</summary>
public sealed class GameProgressLevelData
{
    public bool IsActive;

    public bool IsProgressLocked;

    public Dictionary<ResourceTypeEnum, double> PackedResources = [];
}
