namespace Quenvell.Data;

public sealed class GravitonData
{
    public string UID = "";

    /// <summary>The <see cref="HotSpotData.OwnerUID"/> of the field on which the graviton stands.</summary>
    public string ParentUID = "";

    /// <summary>Empty if the graviton has no cosmic string.</summary>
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

    /// <summary>Part of the save format. Nothing uses this value.</summary>
    public DateTime LastOffScreenUpdate;

    /// <summary>Whether the cosmic string has already sent supplies for the next production of the gluon field.</summary>
    public bool ResourcesSent;

    /// <summary>How many particles of its latest cycles the graviton still waits for, since its field had too few.</summary>
    public int MissingFromCycle;

    /// <summary>Whether a cosmic string takes everything home.</summary>
    public bool HasConveyorBelt => ConnectedConveyorUID.Length > 0;

    /// <summary>Used share of the storage, from 0 to 1, even if it holds more than fits.</summary>
    public float Fill => Math.Min(1, (float)CountStored() / StorageCapacity);

    /// <summary>0 if the storage holds more than fits, as it can after an absence.</summary>
    public int FreeSpace => Math.Max(0, StorageCapacity - CountStored());

    public int CountStored()
    {
        var count = 0;
        foreach (var amount in ResourcesInStorage.Values) count += amount;
        return count;
    }
}
