namespace Quenvell.Game;

public sealed class CivilizationMediator(Lazy<CivilizationManager> civilizations, CivilizationsSO settings)
{
    /// <summary>Returns the list itself, not a copy.</summary>
    public List<CivilizationData> GetDataFromSave() => civilizations.Value.GetDataFromSave();

    /// <summary>Returns the civilization on the planet with this id, or null.</summary>
    public CivilizationData? GetDataFromSave(string uid) => civilizations.Value.GetDataFromSave(uid);

    public bool HasTown(CivilizationTypeEnum people) =>
        GetDataFromSave().Find(people, static (town, people) => town.CivilizationType == people) is not null;

    public Dictionary<CivilizationTypeEnum, CivilizationSO> GetCivilizationSettings() => settings.Civilizations;
}
