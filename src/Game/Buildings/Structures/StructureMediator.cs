namespace Quenvell.Game;

/// <summary>What others may ask about structures.</summary>
public sealed class StructureMediator(Lazy<StructureManager> structures, StructureBlueprintsSO blueprints)
{
    public StructureBlueprintsSO GetStructureBlueprintsSO() => blueprints;

    public bool IsStructureBuilt(StructureTypeEnum structureType) => structures.Value.IsStructureBuilt(structureType);

    /// <summary>Unlocked, but not built yet.</summary>
    public bool IsStructureUnlocked(StructureTypeEnum structureType) => structures.Value.IsStructureUnlocked(structureType);
}
