namespace Quenvell.Data;

/// <summary>What a magnetic field has beyond its hot spot.</summary>
public sealed class MagneticFieldData
{
    /// <summary>The hot spot's owner.</summary>
    public string OwnerUID = "";

    public Dictionary<ResourceTypeEnum, int> ResourcesInStorage = [];

    public int FullStorages;

    public int StorageCount;

    public int ProductionAmount;

    /// <summary>In seconds.</summary>
    public float ProductionTime;

    public float BoostTime;

    public int ProductionAmountLevel;

    public int StockLevel;

    public int ProductionTimeLevel;

    public int BoostTimeLevel;
}
