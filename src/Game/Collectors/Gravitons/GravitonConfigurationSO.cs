namespace Quenvell.Data;

public sealed class GravitonConfigurationSO : IConfigurationAsset
{
    public GravitonUpgradesConfigurationSO Upgrades { get; set; } = new();
}
