/*
 * Configures a reward: experience and an amount for each resource.
 */
namespace Quenvell.Data;

public sealed class GoalReward : IConfigurationAsset
{
    public int Experience { get; set; }

    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];
}
