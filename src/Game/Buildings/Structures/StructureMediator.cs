namespace Quenvell.Game;

/// <summary>Answers questions about structures for other features.</summary>
public sealed class StructureMediator(StructureManager structures, StructureBlueprintsSO blueprints)
{
    public StructureBlueprintsSO GetStructureBlueprintsSO() => blueprints;

    public bool IsStructureBuilt(StructureTypeEnum structureType) => structures.IsStructureBuilt(structureType);

    /// <summary>Returns whether the site has been opened, even if the building is finished.</summary>
    public bool IsStructureKnown(StructureTypeEnum structureType) => structures.GetDataFromSave(structureType) is not null;
}
