namespace Quenvell.Data;

/// <summary>What can be left of a star.</summary>
public sealed class SupernovaRemnantConfigurationsSO : IConfigurationAsset
{
    /// <summary>By the structure that they are.</summary>
    public Dictionary<StructureTypeEnum, SupernovaRemnantConfigurationSO> SupernovaRemnants { get; set; } = [];
}
