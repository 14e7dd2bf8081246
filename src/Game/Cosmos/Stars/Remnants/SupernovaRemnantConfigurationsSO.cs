/*
 * Holds the settings of each remnant, keyed by its structure type.
 */
namespace Quenvell.Data;

public sealed class SupernovaRemnantConfigurationsSO : IConfigurationAsset
{
    public Dictionary<StructureTypeEnum, SupernovaRemnantConfigurationSO> SupernovaRemnants { get; set; } = [];
}
