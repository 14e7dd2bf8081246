namespace Quenvell.Data;

/// <summary>A running job of the factory.</summary>
public sealed class ProductionData
{
    public string ProductionGUID = "";

    /// <summary>In seconds.</summary>
    public double Duration;

    /// <summary>What it cost.</summary>
    public Dictionary<ResourceTypeEnum, int> RequiredResources = [];

    public ResourceTypeEnum Product;

    /// <summary>How much of the product it pays.</summary>
    public float MultiplierValue;
}
