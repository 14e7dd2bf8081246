namespace Quenvell.Data;

/// <summary>A running job of the factory.</summary>
public sealed class ProductionData
{
    public string ProductionGUID = "";

    /// <summary>Duration in seconds.</summary>
    public double Duration;

    /// <summary>The price that was paid.</summary>
    public Dictionary<ResourceTypeEnum, int> RequiredResources = [];

    public ResourceTypeEnum Product;

    /// <summary>Amount of the product.</summary>
    public float MultiplierValue;
}
