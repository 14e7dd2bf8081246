namespace Quenvell.Data;

/// <summary>The particles of the chart.</summary>
public sealed class BosonsConfigurationSO
{
    public Dictionary<BosonTypeEnum, BosonConfigurationSO> Resources { get; set; } = [];
}
