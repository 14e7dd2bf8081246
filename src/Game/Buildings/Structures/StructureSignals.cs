namespace Quenvell.Game;

/// <summary>The player begins to look for a place to build.</summary>
public sealed class StructurePlacementBeginSignal
{
    public StructureTypeEnum StructureType;

    public StructureGroupTypeEnum StructureGroupType;
}

/// <summary>The player no longer looks for a place to build.</summary>
public sealed class StructurePlacementCanceledSignal
{
    public StructureTypeEnum StructureType;

    public StructureGroupTypeEnum StructureGroupType;
}

/// <summary>Adds a structure, built or not.</summary>
public sealed class StructureCreationSignal
{
    public string UID = "";

    public StructureGroupTypeEnum StructureGroupType;

    public StructureTypeEnum StructureType;

    public Vector3 WorldPosition;

    public Vector2Int TilePosition;

    public Dictionary<ResourceTypeEnum, int> Resources = [];

    public bool IsBuilt;

    public string? ParentUID;

    public string? OtherRelationUID;

    public bool IgnoreReloadStructures;

    public bool Debug;
}

/// <summary>A structure is finished.</summary>
public sealed class StructureBuildSignal
{
    public string UID = "";

    public string? ParentUID;

    public string? OtherRelationUID;

    public StructureGroupTypeEnum StructureGroupType;

    public StructureTypeEnum StructureType;

    public Vector3 WorldPosition;

    public Vector2Int TilePosition;
}

/// <summary>Refreshes the structures in the current layer.</summary>
public sealed class StructuresReloadSignal
{
    public List<StructureContainer> StructureContainers = [];
}

/// <summary>Requests a <see cref="StructuresReloadSignal"/>.</summary>
public sealed class StructuresReloadRequestSignal;

/// <summary>Delivers resources to a building site.</summary>
public sealed class StructureResourcesUpdateSignal
{
    public string UID = "";

    public string? ParentUID;

    public string? OtherRelationUID;

    public StructureGroupTypeEnum StructureGroupType;

    public Dictionary<ResourceTypeEnum, int> Resources = [];

    public int CostMultiplier = 1;
}

/// <summary>Opens the window where the player buys a graviton and a cosmic string for a field.</summary>
public sealed class AutomateStructureWindowSignal() : WindowSignal(WindowTypeEnum.AutomateStructureWindow)
{
    public required HotSpotData HotSpotData;
}
