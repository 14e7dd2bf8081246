/*
 * These tests cover a mission that pays at stages on the way to its goal. Fill advances the
 * mission by one per signal and Take claims a reward through QuestRewards, so a test alternates
 * the two and compares the balances and flags. Restarts in between check that what was paid is
 * remembered.
 */
namespace Quenvell.Tests;

public sealed class MissionStagesTest
{
    /// <summary>
    /// Game and test share this object, and one test changes it. xUnit creates a new class instance
    /// for each test, so the change does not reach the others.
    /// </summary>
    private readonly MissionSO _mission = new()
    {
        MissionTypeEnum = MissionTypeEnum.RefuelGluonField,
        TargetMissionValue = 4,
        ExpValue = 100,
        Stages =
        [
            new MissionStage { Value = 1, Title = "First", Reward = new GoalReward { Resources = { [ResourceTypeEnum.Quark] = 10 } } },
            new MissionStage { Value = 3, Title = "Second", Reward = new GoalReward { Resources = { [ResourceTypeEnum.Quark] = 500 } } },
        ],
    };

    [Fact]
    public void Each_stage_pays_once_and_the_goal_comes_last()
    {
        using var game = MissionVerbs.WithMissions(_mission);
        var triumphs = game.Listen<TriumphSignal>();
        var mark = game.Make<SceneObject>("Tests/UI/Hud/Marks.xml").Find("Quests")!.Find("Mark")!;
        Assert.False(game.Get<QuestMediator>().IsRewardWaiting());
        Fill(game, 1);
        // The mark follows the waiting reward on a tick, so it is read only after one.
        game.Tick();
        Assert.True(mark.Active && game.Get<QuestMediator>().IsRewardWaiting());
        Take(game);
        game.Tick();
        Assert.Equal((10, false), (game.Owned(ResourceTypeEnum.Quark), mark.Active || game.Get<QuestMediator>().IsRewardWaiting()));

        game.Restart();
        Assert.Equal((10, false), (game.Owned(ResourceTypeEnum.Quark), game.Get<QuestMediator>().IsRewardWaiting()));
        // This makes 4 in all, which reaches the second stage and the goal at once. Of the 620
        // quarks, 500 belong to the stage and 120 to the goal and the quest together.
        Fill(game, 3);
        Assert.Equal("620 quarks and 100 XP", game.Get<QuestRewards>().Describe().Name); // For the stage, the goal and the quest.
        Take(game);
        Assert.Equal((510, false), (game.Owned(ResourceTypeEnum.Quark), Mission(game).IsClaimed));
        Take(game);
        Assert.True(Mission(game).IsClaimed);
        Assert.Equal("First", Assert.Single(triumphs).Title);
    }

    [Fact]
    public void The_goal_is_counted_and_the_next_stage_only_named()
    {
        using var game = MissionVerbs.WithMissions(_mission);
        // The second number is the value of the next stage not yet taken: 1, then 3, then 0 when
        // no stage is left. The goal stays 4 throughout.
        Assert.Equal((4, 1), Read());
        Fill(game, 1);
        Take(game);
        Assert.Equal((4, 3), Read());
        Fill(game, 2);
        Take(game);
        Assert.Equal((4, 0), Read());

        (int Goal, int Prize) Read() => (game.Get<ErrandTexts>().CountProgress(Mission(game)).Target, Mission(game).NextPrize);
    }

    [Fact]
    public void A_player_who_was_paid_for_the_goal_before_there_were_stages_gets_nothing_more()
    {
        using var game = MissionVerbs.WithMissions(_mission);
        Fill(game, 4);
        // Only the goal is marked as claimed and no stage was ever taken, as in a save from before
        // the stages. The progress of 4 passes both stages, yet nothing may be waiting.
        Mission(game).IsClaimed = true;
        Assert.Null(game.Get<QuestRewards>().FindWaiting());
    }

    [Fact]
    public void A_completed_mission_pays_for_all_its_stages_even_if_a_later_version_takes_more()
    {
        using var game = MissionVerbs.WithMissions(_mission);
        Fill(game, 4);
        Take(game);
        // The progress of 4 is now below both the second stage and the goal. The mission was
        // completed before, so the two remaining claims still pay: 10 + 500 + 20 for the goal =
        // 530.
        _mission.TargetMissionValue = _mission.Stages[1].Value = 6;
        game.Restart();
        Take(game);
        Take(game);
        Assert.Equal((530, true), (game.Owned(ResourceTypeEnum.Quark), Mission(game).IsClaimed));
    }

    private static MissionData Mission(PlayedGame game) => game.Get<QuestMediator>().GetQuests()[0].MissionDataList[0];

    private static void Fill(PlayedGame game, int times)
    {
        for (var i = 0; i < times; i++) game.Fire(new GluonFieldFillSignal());
    }

    /// <summary>
    /// One call pays one reward, the stages before the goal, so a test needs as many calls as there
    /// are rewards waiting.
    /// </summary>
    private static void Take(PlayedGame game) => game.Get<QuestRewards>().Take(game.Get<QuestMediator>().GetQuests()[0], Mission(game));
}
