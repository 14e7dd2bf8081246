/*
 * These tests check how the game sets up its quest data and brings it in line with the quest
 * settings at every start. They cover new games, new games that begin partway, and saves that are
 * damaged or older than the settings. The usual path is to start a game, alter its saved data or
 * the shared settings, restart, and read the quests again from QuestMediator, because only a start
 * performs the matching.
 */
namespace Quenvell.Tests;

public sealed class QuestStoreTest
{
    [Fact]
    public void Every_quest_and_mission_begins_in_its_place()
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        var quests = game.Get<QuestMediator>().GetQuests();
        // The quests must follow the order of the enum. The two values left out are not quests.
        Assert.Equal(Enum.GetValues<QuestTypeEnum>().Except([QuestTypeEnum.None, QuestTypeEnum.AllQuestsDebug]), quests.Select(quest => quest.QuestTypeEnum));
        // Sorting by name gives the story order because the numbers are padded with zeros:
        // Quest001Mission02 comes before Quest002Mission01. Skip(1) drops the first enum value.
        Assert.Equal(
            Enum.GetValues<MissionIDTypeEnum>().Skip(1).OrderBy(mission => mission.ToString(), StringComparer.Ordinal),
            quests.SelectMany(quest => quest.MissionDataList).Select(mission => mission.MissionIDTypeEnum));
        // Single throws if a second quest is open, so this also proves that the others are locked.
        Assert.Equal(quests[0], quests.Single(quest => !quest.Locked));
    }

    [Fact]
    public void Numbers_and_equations_open_with_the_quest_that_asks_for_them()
    {
        using var game = new PlayedGame();
        var quests = game.Get<QuestsSO>().QuestsSOList;
        var numbers = game.Get<EntropySO>().Numbers;
        var equations = game.Get<EquationSO>().Equations;
        // Pairs each quest with the one before it: A, B, C become (A, B) and (B, C). The first
        // quest has none before it and is not checked.
        foreach (var (before, quest) in quests.Zip(quests.Skip(1)))
        {
            foreach (var mission in quest.MissionSOList)
            {
                StoryStepSO? asked = mission.MissionTypeEnum switch
                {
                    MissionTypeEnum.UnlockVantor => numbers.Find(number => number.VantorNumberEnum == mission.VantorNumberEnum)!,
                    MissionTypeEnum.ClaimEquation => equations.Find(equation => equation.Id == mission.EquationID)!,
                    _ => null,
                };
                // The step must carry the type of the previous quest, since claiming that one
                // opens the quest that asks for the step. With any other type the player could be
                // asked for something not yet available, or find it too early.
                if (asked is not null) Assert.Equal(before.QuestType, asked.QuestType);
            }
        }
    }

    [Fact]
    public void A_new_game_may_have_quests_and_missions_behind_it()
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO
        {
            FinishedTutorials = [TutorialTypeEnum.WelcomeTutorial],
            ClaimedQuests = [QuestTypeEnum.quest_halvik_vantor_six_number],
            CompletedMissions = [MissionIDTypeEnum.Quest002Mission02],
        }));
        var ask = game.Get<QuestMediator>();
        var claimed = ask.GetQuestByType(QuestTypeEnum.quest_halvik_vantor_six_number)!;
        var next = ask.GetQuestByType(QuestTypeEnum.quest_equations)!;
        // Naming a quest as claimed is enough: it is completed and open as well, its missions are
        // claimed, and the quest after it is unlocked.
        Assert.Equal((true, true, false), (claimed.Claimed, claimed.Completed, claimed.Locked));
        Assert.Equal((false, false, false), (next.Claimed, next.Completed, next.Locked));
        Assert.All(claimed.MissionDataList, mission => Assert.True(mission.IsClaimed));
        // A completed mission does not carry others with it, not even the one before it in the
        // same quest.
        Assert.Equal(MissionIDTypeEnum.Quest002Mission02, next.MissionDataList.Single(mission => mission.IsCompleted).MissionIDTypeEnum);
        Assert.Null(ask.GetQuestByType(QuestTypeEnum.None));
    }

    [Fact]
    public void A_quest_goes_on_although_types_and_a_mission_were_lost()
    {
        using var game = new PlayedGame(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var quest = game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_equations)!;
        // Without the types, the quest and its first two missions have to be recognised by
        // something else. The third mission is missing and must be created again in its old
        // position.
        quest.QuestTypeEnum = QuestTypeEnum.None;
        quest.MissionDataList[0].MissionIDTypeEnum = quest.MissionDataList[1].MissionIDTypeEnum = MissionIDTypeEnum.None;
        quest.MissionDataList.RemoveAt(2);
        game.Restart();
        quest = game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_equations)!;
        // The first mission was done before the damage and must still be claimed; the other five,
        // including the restored one, must not be. The assertion inside runs for each pair as
        // Assert.Equal goes through the sequence.
        Assert.Equal(
            [true, false, false, false, false, false],
            quest.MissionDataList.Zip(game.Get<QuestManager>().GetQuestSO(quest.QuestTypeEnum)!.MissionSOList, (mission, settings) =>
            {
                Assert.Equal((settings.MissionIDTypeEnum, settings), (mission.MissionIDTypeEnum, mission.Settings));
                return mission.IsClaimed;
            }));
    }

    [Fact]
    public void A_player_who_left_during_the_welcome_repeats_the_first_mission_but_gets_its_reward_only_once()
    {
        // No finished lesson is given, so the welcome counts as interrupted. The first mission
        // goes back to 0 and can be played again, but stays claimed so that it does not pay twice.
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { CompletedMissions = [MissionIDTypeEnum.Quest001Mission01] }));
        var first = game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest001Mission01)!;
        Assert.Equal((0, false, true), (first.CurrentTargetMissionValue, first.IsCompleted, first.IsClaimed));
    }

    [Fact]
    public void Quests_that_came_later_join_a_saved_game_in_their_place()
    {
        var quests = new QuestsSO { QuestsSOList = [new() { QuestID = "one", MissionSOList = [new()] }, new() { QuestID = "two", MissionSOList = [new()] }] };
        using var game = new PlayedGame(new TestBindings(bind =>
        {
            bind.Given(quests);
            bind.Given(new NewGameSO());
        }));
        game.Get<QuestMediator>().GetQuests()[0].Completed = true;
        // The game holds this same settings object, so changing the list stands for an update. One
        // quest goes into the middle and one to the end, which shows that saved state follows the
        // quest and not its position: "two" moves from index 1 to 2 and stays open.
        quests.QuestsSOList.Insert(1, new() { QuestID = "between", Locked = true });
        quests.QuestsSOList.Add(new() { QuestID = "three", Locked = true });
        game.Restart();
        Assert.Equal(
            [("one", true, false), ("between", false, true), ("two", false, false), ("three", false, true)],
            game.Get<QuestMediator>().GetQuests().Select(quest => (quest.QuestID, quest.Completed, quest.Locked)));

        // A player who had finished all quests continues with the new one.
        foreach (var quest in game.Get<QuestMediator>().GetQuests()) quest.Claimed = quest.QuestID != "three";
        // Changing the flags sends no signal, so it is the start that finds all earlier quests
        // claimed and opens "three".
        game.Restart();
        Assert.False(game.Get<QuestMediator>().GetQuests()[3].Locked);
        Assert.Equal(3, game.Log.TakeErrors().Count); // They have no achievements.
    }
}
