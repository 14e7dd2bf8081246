namespace Quenvell.Data;

/// <summary>What the player gets for a goal that he has reached.</summary>
public sealed class GoalReward : IConfigurationAsset
{
    public int Experience { get; set; }

    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];
}
