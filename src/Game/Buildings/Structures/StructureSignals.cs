namespace Quenvell.Game;

/// <summary>The player looks for a place to build.</summary>
public sealed class StructurePlacementBeginSignal
{
    public StructureTypeEnum StructureType;

    public StructureGroupTypeEnum StructureGroupType;
}

/// <summary>The player has given up building.</summary>
public sealed class StructurePlacementCanceledSignal
{
    public StructureTypeEnum StructureType;

    public StructureGroupTypeEnum StructureGroupType;
}

/// <summary>A structure is placed, built or not.</summary>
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

/// <summary>The last delivery has completed a structure.</summary>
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

/// <summary>The structures of the layer are to be shown anew.</summary>
public sealed class StructuresReloadSignal
{
    public List<StructureContainer> StructureContainers = [];
}

/// <summary>Asks for the structures to be shown anew.</summary>
public sealed class StructuresReloadRequestSignal;

/// <summary>Resources were delivered to a building site.</summary>
public sealed class StructureResourcesUpdateSignal
{
    public string UID = "";

    public string? ParentUID;

    public string? OtherRelationUID;

    public StructureGroupTypeEnum StructureGroupType;

    public Dictionary<ResourceTypeEnum, int> Resources = [];

    public int CostMultiplier = 1;
}

/// <summary>Shows or hides a structure.</summary>
public sealed class StructureVisualizationEnableSignal
{
    public StructureTypeEnum StructureType;

    public bool IsEnabled;
}

/// <summary>Opens the window in which a field gets its graviton and belt.</summary>
public sealed class AutomateStructureWindowSignal : WindowSignal
{
    public required HotSpotData HotSpotData;

    public bool IsMagneticField;
}
