namespace Quenvell.Data;

/// <summary>The name and the price of a structure.</summary>
public class StructureBlueprintSO : IConfigurationAsset
{
    public StructureTypeEnum Structure { get; set; }

    public StructureGroupTypeEnum StructureGroup { get; set; }

    public string StructureName { get; set; } = "";

    /// <summary>The amounts that must be delivered.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];
}
