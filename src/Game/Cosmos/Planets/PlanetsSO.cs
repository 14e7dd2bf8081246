namespace Quenvell.Data;

/// <summary>The planet types.</summary>
public sealed class PlanetsSO : IConfigurationAsset
{
    /// <summary>By the structure that they are.</summary>
    public Dictionary<StructureTypeEnum, PlanetSO> Planets { get; set; } = [];
}
