namespace Quenvell.Data;

/// <summary>What the player of a new game has behind him already.</summary>
public sealed class NewGameSO
{
    /// <summary>All of it, for whoever tries something that has nothing to do with lessons and quests.</summary>
    public static NewGameSO PastLessons { get; } = new()
    {
        FinishedTutorials = [.. Enum.GetValues<TutorialTypeEnum>()],
        ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>()],
        UnlockedFeatures =
        [
            UITypeEnum.QuestButton, UITypeEnum.ChatAIButton, UITypeEnum.ResourcesButton, UITypeEnum.CompendiumButton, UITypeEnum.DailyTasksButton,
            UITypeEnum.DailyRewardsButton, UITypeEnum.ShopButton, UITypeEnum.UpgradesButton, UITypeEnum.StructuresButton,
            UITypeEnum.SummaryWindowButton, UITypeEnum.ExpeditionsWindowButton,
        ],
    };

    /// <summary>Tutorials that count as done.</summary>
    public List<TutorialTypeEnum> FinishedTutorials { get; init; } = [];

    /// <summary>Missions that count as claimed.</summary>
    public List<MissionIDTypeEnum> CompletedMissions { get; init; } = [];

    /// <summary>Quests that count as claimed, with all their missions.</summary>
    public List<QuestTypeEnum> ClaimedQuests { get; init; } = [];

    /// <summary>Buttons that can be pressed from the start.</summary>
    public List<UITypeEnum> UnlockedFeatures { get; init; } = [];
}
