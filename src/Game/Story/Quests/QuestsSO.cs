namespace Quenvell.Data;

/// <summary>The quests.</summary>
public sealed class QuestsSO : IConfigurationAsset
{
    /// <summary>In the order in which they are shown and unlocked.</summary>
    public List<QuestSO> QuestsSOList { get; set; } = [];

    /// <summary>What the goals after the last quest pay, each under the flag that it was paid.</summary>
    public Dictionary<GameManagerSavableFlagKeysEnum, GoalReward> LooseEndRewards { get; set; } = [];
}
