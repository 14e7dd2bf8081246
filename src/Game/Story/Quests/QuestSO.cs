namespace Quenvell.Data;

public sealed class QuestSO : IConfigurationAsset
{
    public QuestTypeEnum QuestType { get; set; }

    /// <summary>Identifies the quest in the save.</summary>
    public string QuestID { get; set; } = "";

    public string QuestTitle { get; set; } = "";

    /// <summary>Whether the quest is locked in a new game.</summary>
    public bool Locked { get; set; }

    /// <summary>The lesson that starts when the quest is claimed.</summary>
    public TutorialTypeEnum TutorialType { get; set; }

    /// <summary>Missions in the order in which they are shown.</summary>
    public List<MissionSO> MissionSOList { get; set; } = [];
}
