namespace Quenvell.Data;

/// <summary>The data that only gluon fields have, in addition to <see cref="HotSpotData"/>.</summary>
public sealed class MagneticFieldData
{
    /// <summary>The <see cref="HotSpotData.OwnerUID"/> of the field.</summary>
    public string OwnerUID = "";

    public Dictionary<ResourceTypeEnum, int> ResourcesInStorage = [];

    public int FullStorages;

    public int StorageCount;

    public int ProductionAmount;

    /// <summary>Duration of a production in seconds.</summary>
    public float ProductionTime;

    public float BoostTime;

    public int ProductionAmountLevel;

    public int StockLevel;

    public int ProductionTimeLevel;

    public int BoostTimeLevel;
}
