/*
 * Checks the level pass: experience makes levels ready, and each level has a basic and a premium
 * reward that are claimed separately. Rewards are claimed with the button in the window or with
 * the signal that Claim fires. Several tests restart the game in between, to see that saved claims
 * and levels survive and fit the current pass.
 */
namespace Quenvell.Tests;

public sealed class LevelPassTest
{
    [Fact]
    public void Each_level_lights_up_two_rewards_which_are_paid_once()
    {
        using var shown = new ShownInterface();
        var button = shown.Game.Scene(SceneTypeEnum.UI).Find("LevelPassButton")!;
        // The sum of 280 is enough for exactly three levels, so the fourth record must not be
        // ready.
        shown.Game.Fire(new ExperienceSignal { Experience = 70 + 90 + 120 });
        Assert.True(button.Find("Mark")!.Active);
        Assert.Equal(
            [true, true, true, false], Records(shown).Take(4).Select(static level => level.BasicRewardReadyToClaim && level.PremiumRewardReadyToClaim));

        shown.Open(WindowTypeEnum.LevelPassWindow);
        // Children are counted from 0, so index 2 is level 3.
        var third = shown.Find<SceneObject>(WindowTypeEnum.LevelPassWindow, "PrefabContainer").Children[2];
        var reward = shown.Game.Get<LevelPassManager>().GetReward(3, isPremium: false)!;
        var before = shown.Game.Owned(reward.ResourceTypeReward);
        shown.Press(third.Find("Basic")!.Find<Button>("ClaimButton"));
        Assert.Equal(before + reward.RewardValue, shown.Game.Owned(reward.ResourceTypeReward));
        // Claiming the basic reward leaves the premium reward of the same level ready.
        Assert.Equal((GoalStateEnum.Done, GoalStateEnum.Ready), (third.Find("Basic")!.Get<Goal>()!.State, third.Find("Premium")!.Get<Goal>()!.State));

        Claim(shown, 3, false);
        Claim(shown, 4, false);
        // Claims whatever is left of the three levels, some of it for the second time. The mark
        // goes out only when nothing is ready any more.
        foreach (var level in (int[])[1, 2, 3]) foreach (var isPremium in (bool[])[false, true]) Claim(shown, level, isPremium);
        Assert.False(button.Find("Mark")!.Active);
        // Measured after all the claims, because other levels may pay the same resource. After the
        // restart, a repeated claim must not add to it.
        var paid = shown.Game.Owned(reward.ResourceTypeReward);
        shown.Restart();
        Claim(shown, 3, false);
        Assert.Equal(paid, shown.Game.Owned(reward.ResourceTypeReward));
    }

    [Fact]
    public void The_window_opens_at_the_level_of_the_player()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new ExperienceSignal { Experience = 10_000 });
        shown.Open(WindowTypeEnum.LevelPassWindow);
        // An offset above 0 means that the list has been scrolled away from its first level.
        Assert.True(shown.Find<ScrollView>(WindowTypeEnum.LevelPassWindow, "Levels").Offscreen > 0);
    }

    [Fact]
    public void A_longer_pass_goes_on_where_the_player_was()
    {
        var levelPass = new LevelPassSO { LevelPassSOElement = { [1] = Pay() } };
        using var shown = new ShownInterface(new TestBindings(bind => bind.Given(levelPass)));
        shown.Game.Fire(new ExperienceSignal { Experience = 70 });
        Claim(shown, 1, true);
        // The game was given this very object, so the added level is part of the pass after the
        // restart.
        levelPass.LevelPassSOElement[2] = Pay();
        shown.Restart();
        shown.Game.Fire(new ExperienceSignal { Experience = 90 });
        Claim(shown, 1, true);
        Claim(shown, 2, true);
        // Each level pays 10 iron. The repeated claim of level 1 pays nothing, so the sum is 20
        // and not 30.
        Assert.Equal(20, shown.Game.Owned(ResourceTypeEnum.Iron));

        static LevelPassSOElement Pay() => new()
        {
            PremiumLevelPass = new()
            {
                LevelPassRewardType = LevelPassRewardTypeEnum.ResourceTypeEnum, ResourceTypeReward = ResourceTypeEnum.Iron, RewardValue = 10,
            },
        };
    }

    [Fact]
    public void A_level_that_was_lost_comes_back_in_its_place()
    {
        using var game = new PlayedGame();
        // The cast gives access to the manager's own list, so that a level can be taken out of
        // what gets saved.
        var levels = ((List<LevelPassData>)game.Get<LevelPassManager>().LevelPassDataList);
        game.Fire(new ExperienceSignal { Experience = 70 });
        levels.RemoveAt(4);
        game.Restart();
        // Index 4 held level 5. The count after the removal plus one is the former length, so the
        // levels must run from 1 without a gap, and in order.
        Assert.Equal(Enumerable.Range(1, levels.Count + 1), game.Get<LevelPassManager>().LevelPassDataList.Select(static level => level.Level));
    }

    /// <summary>
    /// Fires the signal without the window, so the claim arrives even when no button would offer
    /// it.
    /// </summary>
    private static void Claim(ShownInterface shown, int level, bool isPremium) => shown.Game.Fire(new ClaimLevelPassSignal
    {
        Level = level,
        Premium = isPremium,
    });

    private static IReadOnlyList<LevelPassData> Records(ShownInterface shown) => shown.Game.Get<LevelPassManager>().LevelPassDataList;
}
