namespace Quenvell.Data;

/// <summary>A kind of graviton.</summary>
public sealed class GravitonConfigurationSO : IConfigurationAsset
{
    /// <summary>Which structure it is.</summary>
    public StructureTypeEnum Structure { get; set; }

    /// <summary>What can be upgraded.</summary>
    public GravitonUpgradesConfigurationSO Upgrades { get; set; } = new();
}
