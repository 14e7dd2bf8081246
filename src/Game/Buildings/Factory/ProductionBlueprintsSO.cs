namespace Quenvell.Data;

/// <summary>The recipes of the factory. The player knows them from the beginning.</summary>
public sealed class ProductionBlueprintsSO : IConfigurationAsset
{
    public List<BlueprintSO> Productions { get; set; } = [];
}
