/*
 * Resource amounts of one layer, which PlanetElementData collects as that layer's price.
 */
namespace Quenvell.Data;

public sealed class PlanetBuildContainer
{
    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];
}
