namespace Quenvell.Data;

/// <summary>A stage in the life of a town.</summary>
public sealed class TownStageSO : IConfigurationAsset
{
    /// <summary>What such a place is called.</summary>
    public string Name { get; set; } = "";

    /// <summary>How many deliveries it takes.</summary>
    public int Deliveries { get; set; }
}
