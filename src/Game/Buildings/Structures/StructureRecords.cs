namespace Quenvell.Data;

/// <summary>A structure that was unlocked, begun or built.</summary>
public sealed class StructureData
{
    /// <summary>The name of its type for structures that exist once.</summary>
    public string UID = "";

    public StructureTypeEnum StructureType;

    public Vector3 WorldPosition;

    public Vector2Int TilePosition;

    /// <summary>What was delivered so far.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources = [];

    public bool IsBuilt;
}
