namespace Quenvell.Game;

/// <summary>Saves all structures in the order in which they were added. Lookups return the first match.</summary>
public abstract class StructureSavableObject(SaveManager saveManager)
    : SavableList<StructureData>(saveManager, SaveFileEnum.Structures, SaveKeysEnum.StructureManager)
{
    [SaveField] private List<StructureData> _structureDataList = [];

    protected override List<StructureData> Elements => _structureDataList;

    public StructureData? GetDataFromSave(StructureTypeEnum structureType) =>
        _structureDataList.Find(structureType, static (structure, structureType) => structure.StructureType == structureType);

    /// <summary>Removes records with a UID that occurs before.</summary>
    public override void InitializeSave()
    {
        base.InitializeSave();
        var known = new HashSet<string>();
        _structureDataList.RemoveAll(structure => !known.Add(structure.UID));
    }

    protected override string IdOf(StructureData element) => element.UID;
}
