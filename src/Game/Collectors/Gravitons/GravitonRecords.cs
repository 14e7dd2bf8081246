namespace Quenvell.Data;

/// <summary>A graviton that the player has built.</summary>
public sealed class GravitonData
{
    public string UID = "";

    /// <summary>The owner of the field it stands on.</summary>
    public string ParentUID = "";

    /// <summary>Empty when it has no conveyor belt.</summary>
    public string ConnectedConveyorUID = "";

    public StructureTypeEnum Type;

    public InputActionTypeEnum InputActionType;

    public LayerTypeEnum ActiveLayer;

    public Vector3 WorldPosition;

    public Vector2Int TilePosition;

    public float Radius;

    public float CollectionSpeed;

    public int StorageCapacity;

    public int CollectionAmount;

    public Dictionary<ResourceTypeEnum, int> ResourcesInStorage = [];

    public int CurrentRadiusLevel;

    public int CurrentCollectionSpeedLevel;

    public int CurrentStorageCapacityLevel;

    public int CurrentCollectionAmountLevel;

    public int CurrentOfflineCollectionAmountMultiplierLevel;

    public DateTime LastOffScreenUpdate;

    /// <summary>It has fed its field since it was last reckoned out of sight.</summary>
    public bool ResourcesSent;

    /// <summary>How many particles it holds in its storage.</summary>
    public int CountStored()
    {
        var count = 0;
        foreach (var amount in ResourcesInStorage.Values) count += amount;
        return count;
    }
}
