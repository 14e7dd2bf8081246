/*
 * These tests check that rewards are paid for finished missions only, once, and in the amount
 * announced. Some send the claim signals themselves, others go through QuestRewards.TakeAll. Most
 * first complete a mission by collecting 5 quarks, and they register their listeners before the
 * claim, since they count the signals it causes.
 */
namespace Quenvell.Tests;

public sealed class QuestClaimsTest
{
    /// <summary>
    /// Needs 5 quarks, which is exactly what the tests collect in one signal.
    /// </summary>
    private readonly MissionSO _catch = Catch("Catch quarks", 5);

    [Fact]
    public void A_reward_is_paid_once_and_only_for_what_was_done()
    {
        using var game = MissionVerbs.WithMissions(_catch);
        // Nothing has been collected yet, so this claim must pay nothing and must not use up the
        // later one.
        Claim(game);
        Assert.Equal(0, game.Owned(ResourceTypeEnum.Nucleon));
        game.Fire(new PlayerStorageCollectSignal { Resources = new() { [ResourceTypeEnum.Quark] = 5 } });
        var completed = game.Listen<QuestCompletedSignal>();
        Claim(game);
        // A repeated claim is ignored: the balance stays at 30 instead of 60 and the quest is
        // completed once.
        Claim(game);
        Assert.Equal((30, 1), (game.Owned(ResourceTypeEnum.Nucleon), completed.Count));
    }

    [Fact]
    public void A_claimed_quest_opens_the_next_and_stays_claimed()
    {
        using var game = MissionVerbs.WithMissions(_catch);
        var quests = game.Get<QuestMediator>().GetQuests();
        var finished = game.Listen<QuestFinishSignal>();
        // The quest is still unfinished, so claiming it must leave the next one locked.
        game.Fire(new QuestClaimedSignal { QuestData = quests[0] });
        Assert.True(quests[1].Locked);

        game.Fire(new PlayerStorageCollectSignal { Resources = new() { [ResourceTypeEnum.Quark] = 5 } });
        Claim(game);
        // Claims sent again after the quest is done must not finish it a second time, which the
        // count of 1 below checks.
        game.Fire(new QuestClaimedSignal { QuestData = quests[0] });
        game.Fire(new QuestClaimedSignal { QuestData = quests[0] });
        game.Restart();
        // Read again after the restart, so that the assertion sees what was saved and not the
        // objects from before.
        quests = game.Get<QuestMediator>().GetQuests();
        Assert.Equal((true, false, 1), (quests[0].Claimed, quests[1].Locked, finished.Count));
    }

    [Fact]
    public void Missions_that_are_claimed_together_are_named()
    {
        // The 5 quarks complete the first two missions; the third has 5 of 500 and must not appear
        // in the text.
        using var game = MissionVerbs.WithMissions(_catch, Catch("Catch some more", 5), Catch("Catch them all", 500));
        game.Fire(new PlayerStorageCollectSignal { Resources = new() { [ResourceTypeEnum.Quark] = 5 } });
        var triumphs = game.Listen<TriumphSignal>();
        game.Do(() => game.Get<QuestRewards>().TakeAll(default));
        // Both claims share one signal. Its title names the first mission and its last part the
        // second.
        var (caption, title, next) = Assert.Single(triumphs);
        Assert.Equal(("2 MISSIONS DONE", "Catch quarks", "and \"Catch some more\""), (caption, title, next));
    }

    [Fact]
    public void No_booster_multiplies_rewards()
    {
        using var game = MissionVerbs.WithMissions(_catch);
        game.Fire(new PlayerStorageCollectSignal { Resources = new() { [ResourceTypeEnum.Quark] = 5 } });
        var finished = game.Listen<QuestFinishSignal>();
        // The promise is read before the boost begins and before anything is taken, since taking
        // the rewards changes what is waiting.
        var announced = game.Get<QuestRewards>().Count().Amounts;
        game.Fire(new RegisterTimeSignal { UID = nameof(ResourceTypeEnum.Boost2), Id = CompletedActionTypeEnum.Boost, Duration = 300 });
        // Only the increase matters, so the balances are noted just before the claim.
        var before = announced.ToDictionary(static reward => reward.Key, reward => game.Owned(reward.Key));
        game.Do(() => game.Get<QuestRewards>().TakeAll(default));
        Assert.Equal(announced, Assert.Single(finished).Reward);
        Assert.All(announced, reward => Assert.Equal(reward.Value, game.Owned(reward.Key) - before[reward.Key]));
    }

    private static MissionSO Catch(string title, int quarks) => new()
    {
        MissionTitle = title,
        MissionTypeEnum = MissionTypeEnum.CollectResourceToStorage,
        TargetMissionValue = quarks,
        TargetMissionResourceType = ResourceTypeEnum.Quark,
    };

    /// <summary>
    /// The ids must match those WithMissions gives to its quest and its first mission, or the claim
    /// would address nothing.
    /// </summary>
    private static void Claim(PlayedGame game) =>
        game.Fire(new MissionEndSignal { QuestId = "first", MissionId = "Quest001Mission01", Exp = 2.5f, Resource = { [ResourceTypeEnum.Nucleon] = 30 } });
}
