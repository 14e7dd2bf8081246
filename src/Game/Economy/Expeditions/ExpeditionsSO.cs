namespace Quenvell.Data;

public sealed class ExpeditionsSO
{
    /// <summary>Expeditions by what they bring home.</summary>
    public Dictionary<ExpeditionGroupTypeEnum, List<ExpeditionSO>> Expeditions { get; init; } = [];
}

/// <summary>An expedition. The longer it lasts, the more it brings.</summary>
public sealed class ExpeditionSO
{
    public ExpeditionTypeEnum ExpeditionType { get; init; }

    public string Name { get; init; } = "";

    public string Description { get; init; } = "";

    /// <summary>The rewards by the duration in hours.</summary>
    public SortedDictionary<float, ExpeditionRewards> ExpeditionTimes { get; init; } = [];
}

/// <summary>What an expedition brings to a player at the start of the game.</summary>
public sealed class ExpeditionRewards
{
    public Dictionary<ResourceTypeEnum, int> ResourcesRewards { get; init; } = [];

    public int Experience { get; init; }
}
