/*
 * Maps planet types to their settings, for prices, orbits and advice.
 */
namespace Quenvell.Data;

public sealed class PlanetsSO : IConfigurationAsset
{
    public Dictionary<StructureTypeEnum, PlanetSO> Planets { get; set; } = [];
}
