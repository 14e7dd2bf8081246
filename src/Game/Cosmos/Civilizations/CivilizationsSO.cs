namespace Quenvell.Data;

public sealed class CivilizationsSO : IConfigurationAsset
{
    public Dictionary<CivilizationTypeEnum, CivilizationSO> Civilizations { get; set; } = [];

    /// <summary>The stages of a town, from the first to the last.</summary>
    public List<TownStageSO> TownStages { get; set; } = [];
}
