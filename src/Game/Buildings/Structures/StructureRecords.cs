using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

/// <summary>A structure that was unlocked, begun or built.</summary>
public sealed class StructureData
{
    /// <summary>The name of its type for structures that exist once.</summary>
    public string UID = "";

    [Range((int)StructureTypeEnum.Graviton, (int)StructureTypeEnum.NeutronStar)]
    public StructureTypeEnum StructureType;

    /// <summary>The galaxy sector that it stands in, if it stands in space.</summary>
    public string? ParentUID;

    /// <summary>The black hole that a star will circle, if any.</summary>
    public string? BlackHoleUID;

    public Vector3 WorldPosition;

    public Vector2Int TilePosition;

    /// <summary>What was delivered so far. A building keeps it until everybody has heard that it stands.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources = [];

    /// <summary>All is paid.</summary>
    public bool IsBuilt;

    /// <summary>It is built, and everybody has heard of it.</summary>
    internal bool IsFinished => IsBuilt && Resources.Count == 0;
}
