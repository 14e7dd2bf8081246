namespace Quenvell.Data;

/// <summary>The quests.</summary>
public sealed class QuestsSO : IConfigurationAsset
{
    /// <summary>In the order in which they are shown and unlocked.</summary>
    public List<QuestSO> QuestsSOList { get; set; } = [];

    /// <summary>What each of the goals after the last quest pays.</summary>
    public Dictionary<ResourceTypeEnum, int> LooseEndReward { get; set; } = [];
}
