namespace Quenvell.Data;

/// <summary>The group and the initial value of each statistic.</summary>
public sealed class StatsConfigurationSO
{
    public Dictionary<StatTypeEnum, Stat> Stats { get; init; } = [];
}
