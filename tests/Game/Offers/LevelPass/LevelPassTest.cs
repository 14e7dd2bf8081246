namespace Quenvell.Tests;

public sealed class LevelPassTest
{
    [Fact]
    public void Each_level_lights_up_two_rewards_which_are_paid_once()
    {
        using var shown = new ShownInterface();
        var button = shown.Game.Scene(SceneTypeEnum.UI).Find("LevelPassButton")!;
        Assert.False(button.Active);
        shown.Game.Fire(new ExperienceSignal { Experience = 70 + 90 + 120 });
        Assert.True(button.Active && button.Find("Mark")!.Active);
        Assert.Equal(
            [true, true, true, false], Records(shown).Take(4).Select(static level => level.BasicRewardReadyToClaim && level.PremiumRewardReadyToClaim));

        shown.Open(WindowTypeEnum.LevelPassWindow);
        var third = shown.Find<SceneObject>(WindowTypeEnum.LevelPassWindow, "PrefabContainer").Children[2];
        shown.Press(third.Find("Basic")!.Find<Button>("ClaimButton"));
        var reward = shown.Game.Get<LevelPassManager>().GetReward(3, isPremium: false)!;
        Assert.Equal(reward.RewardValue, shown.Game.Owned(reward.ResourceTypeReward));
        Assert.Equal((GoalStateEnum.Done, GoalStateEnum.Ready), (third.Find("Basic")!.Get<Goal>()!.State, third.Find("Premium")!.Get<Goal>()!.State));

        Claim(shown, 3, false);
        Claim(shown, 4, false);
        shown.Restart();
        Claim(shown, 3, false);
        Assert.Equal(reward.RewardValue, shown.Game.Owned(reward.ResourceTypeReward));
    }

    [Fact]
    public void Many_rewards_are_taken_at_one_place()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new ExperienceSignal { Experience = int.MaxValue });
        shown.Open(WindowTypeEnum.LevelPassWindow);
        shown.Find<ScrollView>(WindowTypeEnum.LevelPassWindow, "Levels").Offscreen = 0;
        shown.Game.Tick();
        var levels = shown.Find<ScrollView>(WindowTypeEnum.LevelPassWindow, "Levels");
        for (var level = 1; level <= 5; level++) Claim(shown, level, false);
        var place = PlaceOf(2);
        for (var press = 0; press < 3; press++) Press(place, place);
        Assert.Equal([2, 3, 4], Records(shown).Where(static level => level.PremiumRewardClaimed).Select(static level => level.Level));

        // Who is on his way to another reward finds it where it was, and so does he who has left the other one of a level.
        var before = levels.Offscreen;
        Press(place, place + new Vector2(60, 0));
        Assert.Equal(before, levels.Offscreen);
        Press(PlaceOf(6), PlaceOf(6));
        Assert.Equal(before, levels.Offscreen);
        Assert.True(Records(shown)[5].PremiumRewardClaimed);

        Vector2 PlaceOf(int level) => shown.Find<SceneObject>(WindowTypeEnum.LevelPassWindow, "PrefabContainer").Children[level - 1]
            .Find("Premium")!.Find<Button>("ClaimButton").ScreenBox.Centre;

        void Press(Vector2 at, Vector2 then)
        {
            shown.Game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, at));
            shown.Game.Host.Give(new InputEvent(InputEventKind.PointerUp, Key.MouseLeft, at));
            shown.Game.Tick(3);
            shown.Game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: then));
            shown.Game.Play(1);
        }
    }

    [Fact]
    public void A_longer_pass_goes_on_where_the_player_was()
    {
        var levelPass = new LevelPassSO { LevelPassSOElement = { [1] = Pay() } };
        using var shown = new ShownInterface(new TestBindings(bind => bind.Given(levelPass)));
        shown.Game.Fire(new ExperienceSignal { Experience = 70 });
        Claim(shown, 1, true);
        levelPass.LevelPassSOElement[2] = Pay();
        shown.Restart();
        shown.Game.Fire(new ExperienceSignal { Experience = 90 });
        Claim(shown, 1, true);
        Claim(shown, 2, true);
        Assert.Equal(20, shown.Game.Owned(ResourceTypeEnum.Iron));

        static LevelPassSOElement Pay() => new()
        {
            PremiumLevelPass = new() { LevelPassRewardType = LevelPassRewardTypeEnum.ResourceTypeEnum, ResourceTypeReward = ResourceTypeEnum.Iron, RewardValue = 10 },
        };
    }

    private static void Claim(ShownInterface shown, int level, bool isPremium) => shown.Game.Fire(new ClaimLevelPassSignal
    {
        Level = level,
        Premium = isPremium,
    });

    private static IReadOnlyList<LevelPassData> Records(ShownInterface shown) => shown.Game.Get<LevelPassManager>().LevelPassDataList;
}
