namespace Quenvell.Data;

/// <summary>What a new player has behind them already.</summary>
public sealed class NewGameSO : IConfigurationAsset
{
    /// <summary>Tutorials that count as done.</summary>
    public List<TutorialTypeEnum> FinishedTutorials { get; set; } = [];

    /// <summary>Missions that count as claimed.</summary>
    public List<MissionIDTypeEnum> CompletedMissions { get; set; } = [];

    /// <summary>Quests that count as claimed, with all their missions.</summary>
    public List<QuestTypeEnum> ClaimedQuests { get; set; } = [];

    /// <summary>Buttons that can be pressed from the start.</summary>
    public List<UITypeEnum> UnlockedFeatures { get; set; } = [];

    /// <summary>Building sites that are open from the start.</summary>
    public List<StructureTypeEnum> OpenedStructures { get; set; } = [];
}
