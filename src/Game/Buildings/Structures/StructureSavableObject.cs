namespace Quenvell.Game;

/// <summary>The list of all that was unlocked, begun or built, in that order. Lookups return the first match.</summary>
public abstract class StructureSavableObject(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Structures, SaveKeysEnum.StructureManager)
{
    [SaveField] private List<StructureData> _structureDataList = [];

    /// <summary>The live list.</summary>
    public List<StructureData> GetDataFromSave() => _structureDataList;

    public StructureData? GetDataFromSave(string id) => _structureDataList.Find(id, static (structure, id) => structure.UID == id);

    public StructureData? GetDataFromSave(StructureTypeEnum structureType) => _structureDataList.Find(structure => structure.StructureType == structureType);

    public void InitializeSave() => LoadFields();

    public void AddElementToSave(StructureData element)
    {
        _structureDataList.Add(element);
        SaveFields(forceImmediateWrite: true);
    }

    public void RemoveElementFromSave(string id)
    {
        if (GetDataFromSave(id) is not { } found) return;
        _structureDataList.Remove(found);
        SaveFields(forceImmediateWrite: true);
    }

    /// <summary>Keeps the first record of each id, and none without one.</summary>
    protected void RemoveDuplicates()
    {
        var seen = new HashSet<string> { "" };
        _structureDataList.RemoveAll(structure => !seen.Add(structure.UID));
    }
}
