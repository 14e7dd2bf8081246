namespace Quenvell.Data;

/// <summary>The kinds of starburst region.</summary>
public sealed class StarburstRegionsSO : IConfigurationAsset
{
    /// <summary>By the structure that they are.</summary>
    public Dictionary<StructureTypeEnum, StarburstRegionSO> StarburstRegion { get; set; } = [];
}
