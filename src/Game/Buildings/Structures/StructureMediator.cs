namespace Quenvell.Game;

/// <summary>What others may ask about structures.</summary>
public sealed class StructureMediator
{
    public Func<List<StructureData>?>? StructureDataListRequested { get; set; }

    public Func<string, StructureData?>? StructureDataByUIDRequested { get; set; }

    public Func<StructureTypeEnum, StructureData?>? StructureDataByEnumRequested { get; set; }

    public Func<StructureBlueprintsSO?>? StructureBlueprintsRequested { get; set; }

    public Func<StructureTypeEnum, bool>? IsStructureBuiltRequest { get; set; }

    public Func<StructureTypeEnum, bool>? IsStructureUnlockedRequest { get; set; }

    /// <summary>The live list.</summary>
    public List<StructureData>? GetDataFromSave() => StructureDataListRequested?.Invoke();

    public StructureData? GetDataFromSave(string uid) => StructureDataByUIDRequested?.Invoke(uid);

    /// <summary>The first of its type.</summary>
    public StructureData? GetDataFromSaveByEnum(StructureTypeEnum structureType) => StructureDataByEnumRequested?.Invoke(structureType);

    public StructureBlueprintsSO? GetStructureBlueprintsSO() => StructureBlueprintsRequested?.Invoke();

    public bool IsStructureBuilt(StructureTypeEnum structureType) => IsStructureBuiltRequest?.Invoke(structureType) ?? false;

    /// <summary>Unlocked, but not built yet.</summary>
    public bool IsStructureUnlocked(StructureTypeEnum structureType) => IsStructureUnlockedRequest?.Invoke(structureType) ?? false;
}
