namespace Quenvell.Data;

/// <summary>What counts as done at the start of a new game.</summary>
public sealed class NewGameSO
{
    /// <summary>Everything is done, for tests that have nothing to do with lessons and quests.</summary>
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

    public List<TutorialTypeEnum> FinishedTutorials { get; init; } = [];

    /// <summary>Missions whose rewards count as claimed.</summary>
    public List<MissionIDTypeEnum> CompletedMissions { get; init; } = [];

    /// <summary>Quests that count as claimed, with all their missions.</summary>
    public List<QuestTypeEnum> ClaimedQuests { get; init; } = [];

    /// <summary>Buttons that are unlocked from the start.</summary>
    public List<UITypeEnum> UnlockedFeatures { get; init; } = [];
}
