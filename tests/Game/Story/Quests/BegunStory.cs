namespace Quenvell.Tests;

/// <summary>Games that begin in the middle of the story, with all lessons completed.</summary>
internal static class BegunStory
{
    public static PlayedGame Begin(List<QuestTypeEnum> claimed, params List<MissionIDTypeEnum> completed) => new(NewGame(claimed, completed));

    public static TestBindings NewGame(List<QuestTypeEnum> claimed, params List<MissionIDTypeEnum> completed) => new(bind => bind.Given(new NewGameSO
    {
        FinishedTutorials = NewGameSO.PastLessons.FinishedTutorials, ClaimedQuests = claimed, CompletedMissions = completed,
    }));
}
