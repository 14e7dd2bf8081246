/*
 * Looks up the production costs, yields and cycle time of a region by its type.
 */
namespace Quenvell.Data;

public sealed class StarburstRegionsSO : IConfigurationAsset
{
    public Dictionary<StructureTypeEnum, StarburstRegionSO> StarburstRegion { get; set; } = [];
}
