namespace Quenvell.Data;

/// <summary>A kind of graviton.</summary>
public sealed class GravitonConfigurationSO : IConfigurationAsset
{
    /// <summary>What can be upgraded.</summary>
    public GravitonUpgradesConfigurationSO Upgrades { get; set; } = new();
}
