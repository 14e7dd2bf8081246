namespace Quenvell.Data;

public sealed class QuestsSO : IConfigurationAsset
{
    /// <summary>Quests in the order in which they are shown and unlocked.</summary>
    public List<QuestSO> QuestsSOList { get; set; } = [];

    /// <summary>Rewards of the loose ends after the last quest, each under the flag that it was paid.</summary>
    public Dictionary<GameManagerSavableFlagKeysEnum, GoalReward> LooseEndRewards { get; set; } = [];

    /// <summary>What long loose ends pay on the way, in the order of progress.</summary>
    public Dictionary<GameManagerSavableFlagKeysEnum, List<MissionStage>> LooseEndStages { get; set; } = [];
}
