namespace Quenvell.Data;

public sealed class QuestsSO : IConfigurationAsset
{
    /// <summary>Quests in the order in which they are shown and unlocked.</summary>
    public List<QuestSO> QuestsSOList { get; set; } = [];
}
