namespace Quenvell.Data;

/// <summary>A level of a civilization.</summary>
public sealed class CivilizationElementData
{
    /// <summary>What reaching it costs.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesUpgrade { get; set; } = [];

    /// <summary>What a cycle uses up.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesRequired { get; set; } = [];

    /// <summary>What a cycle yields.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesProduction { get; set; } = [];

    /// <summary>What the civilization asks for.</summary>
    public List<CivilizationBasicTaskSO> CivilizationBasicTasksSO { get; set; } = [];
}
