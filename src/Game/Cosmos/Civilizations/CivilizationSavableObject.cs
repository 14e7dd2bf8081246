namespace Quenvell.Game;

/// <summary>All civilizations, in the order in which they were founded.</summary>
public abstract class CivilizationSavableObject(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Civilization, SaveKeysEnum.CivilizationManager)
{
    [SaveField] private List<CivilizationData> _civilizationDataList = [];

    public void InitializeSave()
    {
        LoadFields();
        _civilizationDataList.RemoveAll(static civilization => string.IsNullOrEmpty(civilization.UID));
    }

    /// <summary>The live list.</summary>
    public List<CivilizationData> GetDataFromSave() => _civilizationDataList;

    public CivilizationData? GetDataFromSave(string id) => _civilizationDataList.Find(id, static (civilization, id) => civilization.UID == id);

    public void AddElementToSave(CivilizationData element)
    {
        _civilizationDataList.Add(element);
        SaveFields(forceImmediateWrite: true);
    }
}
