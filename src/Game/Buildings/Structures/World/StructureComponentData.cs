namespace Quenvell.Game.ECS;

/// <summary>A building that stands in the layer, or its site. The resources are those of its record.</summary>
public struct StructureComponentData
{
    public StructureTypeEnum StructureType;

    /// <summary>What was delivered so far.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesToBuild;

    public bool IsBuilt;

    /// <summary>It stays in its place but is not seen.</summary>
    public bool IsHidden;
}
