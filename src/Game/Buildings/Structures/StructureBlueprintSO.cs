namespace Quenvell.Data;

/// <summary>What a structure costs.</summary>
public class StructureBlueprintSO : IConfigurationAsset
{
    /// <summary>Which structure it is.</summary>
    public StructureTypeEnum Structure { get; set; }

    /// <summary>The group it belongs to.</summary>
    public StructureGroupTypeEnum StructureGroup { get; set; }

    /// <summary>What the player reads.</summary>
    public string StructureName { get; set; } = "";

    /// <summary>What must be delivered.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];
}
