/*
 * Holds two state flags and the resource amounts by type for a level.
 */
namespace Quenvell.Data;

public sealed class GameProgressLevelData
{
    public bool IsActive;

    public bool IsProgressLocked;

    public Dictionary<ResourceTypeEnum, double> PackedResources = [];
}
