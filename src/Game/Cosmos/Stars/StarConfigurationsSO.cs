namespace Quenvell.Data;

/// <summary>The kinds of star.</summary>
public sealed class StarConfigurationsSO : IConfigurationAsset
{
    /// <summary>By the structure that they are.</summary>
    public Dictionary<StructureTypeEnum, StarConfigurationSO> Stars { get; set; } = [];
}
