namespace Quenvell.Tests;

/// <summary>What the player has already done when a test begins. Pass it to <see cref="PlayedGame"/>, or to a class that plays one.</summary>
internal static class BegunStory
{
    /// <summary>The player has never played before.</summary>
    public static TestBindings Nothing => From(new NewGameSO());

    public static List<QuestTypeEnum> AllQuests => [.. Enum.GetValues<QuestTypeEnum>()];

    public static TestBindings From(NewGameSO beginning) => new(bind => bind.Given(beginning));

    /// <summary>Starts in the middle of the story, with all lessons completed.</summary>
    public static TestBindings NewGame(List<QuestTypeEnum> claimed, params List<MissionIDTypeEnum> completed) => From(new NewGameSO
    {
        FinishedTutorials = NewGameSO.PastLessons.FinishedTutorials, ClaimedQuests = claimed, CompletedMissions = completed,
    });

    public static List<QuestTypeEnum> QuestsBefore(QuestTypeEnum next) => AllQuests.FindAll(quest => quest < next);
}
