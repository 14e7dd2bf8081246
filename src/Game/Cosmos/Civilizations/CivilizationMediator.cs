namespace Quenvell.Game;

public sealed class CivilizationMediator(CivilizationManager civilizations)
{
    /// <summary>Returns the list itself, not a copy.</summary>
    public List<CivilizationData> GetDataFromSave() => civilizations.GetDataFromSave();

    /// <summary>Returns the civilization on the planet with this id, or null.</summary>
    public CivilizationData? GetDataFromSave(string uid) => civilizations.GetDataFromSave(uid);
}
