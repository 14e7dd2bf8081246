namespace Quenvell.Data;

/// <summary>All structures with a price. Each <see cref="StructureSiteSO"/> is added to those in the file.</summary>
public sealed class StructureBlueprintsSO : IConfigurationAsset
{
    public Dictionary<StructureTypeEnum, StructureBlueprintSO> Structures { get; set; } = [];
}
