namespace Quenvell.Data;

/// <summary>Where expeditions can go.</summary>
public sealed class ExpeditionsSO
{
    /// <summary>By what they bring home.</summary>
    public Dictionary<ExpeditionGroupTypeEnum, List<ExpeditionSO>> Expeditions { get; init; } = [];
}

/// <summary>An expedition. The longer it is under way, the more it brings.</summary>
public sealed class ExpeditionSO
{
    public ExpeditionTypeEnum ExpeditionType { get; init; }

    public string Name { get; init; } = "";

    public string Description { get; init; } = "";

    /// <summary>What it brings after so many hours.</summary>
    public SortedDictionary<float, ExpeditionRewards> ExpeditionTimes { get; init; } = [];
}

/// <summary>What an expedition brings a player without a level.</summary>
public sealed class ExpeditionRewards
{
    public Dictionary<ResourceTypeEnum, int> ResourcesRewards { get; init; } = [];

    public int Experience { get; init; }
}
