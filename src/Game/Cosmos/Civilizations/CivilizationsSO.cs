namespace Quenvell.Data;

/// <summary>The civilizations.</summary>
public sealed class CivilizationsSO : IConfigurationAsset
{
    /// <summary>In the order in which they are offered.</summary>
    public Dictionary<CivilizationTypeEnum, CivilizationSO> Civilizations { get; set; } = [];

    /// <summary>What becomes of their towns, the first stage first.</summary>
    public List<TownStageSO> TownStages { get; set; } = [];
}
