namespace Quenvell.Game.ECS;

/// <summary>A building in the current layer, or its site. The resources are those of the saved record.</summary>
public struct StructureComponentData
{
    public StructureTypeEnum StructureType;

    /// <summary>What was delivered so far.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesToBuild;

    public bool IsBuilt;
}
