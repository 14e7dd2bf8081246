/*
 * Holds the settings of each star, keyed by its structure type.
 */
namespace Quenvell.Data;

public sealed class StarConfigurationsSO : IConfigurationAsset
{
    public Dictionary<StructureTypeEnum, StarConfigurationSO> Stars { get; set; } = [];
}
