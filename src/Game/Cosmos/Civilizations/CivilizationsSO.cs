/*
 * Holds the settings of each people, keyed by its type.
 */
namespace Quenvell.Data;

public sealed class CivilizationsSO : IConfigurationAsset
{
    public Dictionary<CivilizationTypeEnum, CivilizationSO> Civilizations { get; set; } = [];
}
