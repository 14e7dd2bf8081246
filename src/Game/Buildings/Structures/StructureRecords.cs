using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

/// <summary>A structure that was unlocked, begun or built.</summary>
public sealed class StructureData
{
    /// <summary>For buildings that exist only once, the name of their type.</summary>
    public string UID = "";

    [Range((int)StructureTypeEnum.Graviton, (int)StructureTypeEnum.NeutronStar)]
    public StructureTypeEnum StructureType;

    /// <summary>UID of the galaxy sector, for structures in space.</summary>
    public string? ParentUID;

    /// <summary>UID of the black hole that a star will orbit, or null.</summary>
    public string? BlackHoleUID;

    public Vector3 WorldPosition;

    public Vector2Int TilePosition;

    /// <summary>The deliveries so far. A building keeps them until it has been announced.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources = [];

    /// <summary>Whether the whole price is paid.</summary>
    public bool IsBuilt;

    /// <summary>Whether the building is paid and has been announced.</summary>
    internal bool IsFinished => IsBuilt && Resources.Count == 0;
}
