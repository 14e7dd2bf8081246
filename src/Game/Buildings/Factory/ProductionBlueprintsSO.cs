namespace Quenvell.Data;

/// <summary>What the factory can make. Everybody knows how, so these are no blueprints that one has to find.</summary>
public sealed class ProductionBlueprintsSO : IConfigurationAsset
{
    public List<BlueprintSO> Productions { get; set; } = [];
}
