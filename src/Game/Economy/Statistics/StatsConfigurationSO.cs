namespace Quenvell.Data;

/// <summary>The group of each figure, and what it starts with.</summary>
public sealed class StatsConfigurationSO
{
    public Dictionary<StatTypeEnum, Stat> Stats { get; init; } = [];
}
