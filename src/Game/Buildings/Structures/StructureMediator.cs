namespace Quenvell.Game;

/// <summary>Answers questions about structures for other features.</summary>
public sealed class StructureMediator(Lazy<StructureManager> structures, StructureBlueprintsSO blueprints)
{
    public StructureBlueprintsSO GetStructureBlueprintsSO() => blueprints;

    public bool IsStructureBuilt(StructureTypeEnum structureType) => structures.Value.IsStructureBuilt(structureType);

    /// <summary>Returns whether the site has been opened, even if the building is finished.</summary>
    public bool IsStructureKnown(StructureTypeEnum structureType) => structures.Value.GetDataFromSave(structureType) is not null;
}
