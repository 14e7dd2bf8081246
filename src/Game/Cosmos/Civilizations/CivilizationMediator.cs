namespace Quenvell.Game;

/// <summary>What others may ask about civilizations.</summary>
public sealed class CivilizationMediator(Lazy<CivilizationManager> civilizations, CivilizationsSO settings)
{
    /// <summary>The live list.</summary>
    public List<CivilizationData> GetDataFromSave() => civilizations.Value.GetDataFromSave();

    /// <summary>The one on a planet, by whose UID it goes.</summary>
    public CivilizationData? GetDataFromSave(string uid) => civilizations.Value.GetDataFromSave(uid);

    public Dictionary<CivilizationTypeEnum, CivilizationSO> GetCivilizationSettings() => settings.Civilizations;
}
