namespace Quenvell.Data;

/// <summary>What can be built. Each <see cref="StructureSiteSO"/> is added to what the file has.</summary>
public sealed class StructureBlueprintsSO : IConfigurationAsset
{
    /// <summary>Every structure with a price.</summary>
    public Dictionary<StructureTypeEnum, StructureBlueprintSO> Structures { get; set; } = [];
}
