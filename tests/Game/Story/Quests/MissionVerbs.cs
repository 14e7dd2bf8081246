/*
 * Builds a small game around the missions a test hands in and reads their progress back. The
 * missions go into an open first quest, followed by a locked one that shows whether claiming the
 * first opens the next.
 */
namespace Quenvell.Tests;

/// <summary>Creates and advances missions for tests.</summary>
internal static class MissionVerbs
{
    /// <summary>Starts a game with a single quest that has these missions. Sets their ids.</summary>
    public static PlayedGame WithMissions(params MissionSO[] missions)
    {
        for (var i = 0; i < missions.Length; i++)
        {
            // Writes into the caller's objects. The ids count up from Quest001Mission01, so the
            // third mission gets that value + 2.
            missions[i].MissionIDTypeEnum = MissionIDTypeEnum.Quest001Mission01 + i;
            missions[i].MissionID = $"{missions[i].MissionIDTypeEnum}";
        }

        var quest = new QuestSO { QuestType = QuestTypeEnum.quest_halvik_vantor_six_number, QuestID = "first", MissionSOList = [.. missions] };
        var next = new QuestSO { QuestType = QuestTypeEnum.quest_equations, QuestID = "second", Locked = true };
        return new PlayedGame(new TestBindings(bind =>
        {
            bind.Given(new QuestsSO { QuestsSOList = [quest, next] });
            // QuestStoreTest shows that a game without this lesson starts its first mission over,
            // which would disturb tests that restart.
            bind.Given(new NewGameSO { FinishedTutorials = [TutorialTypeEnum.WelcomeTutorial] });
        }));
    }

    public static int Progress(this PlayedGame game, int mission = 0) =>
        game.Get<QuestMediator>().GetQuests()[0].MissionDataList[mission].CurrentTargetMissionValue;

}
