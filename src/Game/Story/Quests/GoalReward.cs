namespace Quenvell.Data;

/// <summary>The reward for a goal that the player has reached.</summary>
public sealed class GoalReward : IConfigurationAsset
{
    public int Experience { get; set; }

    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];
}
