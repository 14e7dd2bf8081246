namespace Quenvell.Data;

/// <summary>A quest.</summary>
public sealed class QuestSO : IConfigurationAsset
{
    /// <summary>Which quest it is.</summary>
    public QuestTypeEnum QuestType { get; set; }

    /// <summary>Names it in the save.</summary>
    public string QuestID { get; set; } = "";

    /// <summary>What the player reads.</summary>
    public string QuestTitle { get; set; } = "";

    /// <summary>How it begins in a new game.</summary>
    public bool Locked { get; set; }

    /// <summary>Starts when the quest is claimed.</summary>
    public TutorialTypeEnum TutorialType { get; set; }

    /// <summary>Its missions, in the order in which they are shown.</summary>
    public List<MissionSO> MissionSOList { get; set; } = [];
}
