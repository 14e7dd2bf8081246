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
        var mark = button.Find("Mark")!; // The menu button counts these marks, but the ring with the level already shows the gift.
        Assert.Equal((true, true, false), (button.Active, button.Find("Gift")!.Active, mark.Active));
        Assert.Equal(
            [true, true, true, false], Records(shown).Take(4).Select(static level => level.BasicRewardReadyToClaim && level.PremiumRewardReadyToClaim));

        shown.Open(WindowTypeEnum.LevelPassWindow);
        var third = shown.Find<SceneObject>(WindowTypeEnum.LevelPassWindow, "PrefabContainer").Children[2];
        var reward = shown.Game.Get<LevelPassManager>().GetReward(3, isPremium: false)!;
        var before = shown.Game.Owned(reward.ResourceTypeReward);
        shown.Press(third.Find("Basic")!.Find<Button>("ClaimButton"));
        Assert.Equal(before + reward.RewardValue, shown.Game.Owned(reward.ResourceTypeReward));
        Assert.Equal((GoalStateEnum.Done, GoalStateEnum.Ready), (third.Find("Basic")!.Get<Goal>()!.State, third.Find("Premium")!.Get<Goal>()!.State));

        Claim(shown, 3, false);
        Claim(shown, 4, false);
        shown.Restart();
        Claim(shown, 3, false);
        Assert.Equal(before + reward.RewardValue, shown.Game.Owned(reward.ResourceTypeReward));
    }

    [Fact]
    public void The_window_opens_where_it_stays_while_the_guide_explains_it()
    {
        using var shown = new ShownInterface(BegunStory.Nothing);
        shown.Game.Fire(new ExperienceSignal { Experience = 70 });
        shown.Open(WindowTypeEnum.LevelPassWindow);
        var window = shown.Game.FindWindow(WindowTypeEnum.LevelPassWindow).Widget;
        var place = window.ScreenBox.Centre;
        shown.Game.Play(2);
        Assert.True(shown.Game.Get<ConversationInput>().IsTalking);
        Assert.Equal(place.Y, window.ScreenBox.Centre.Y, 0.5f);
    }

    [Fact]
    public void The_row_stands_still_while_the_player_takes_their_rewards()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new ExperienceSignal { Experience = int.MaxValue });
        shown.Open(WindowTypeEnum.LevelPassWindow);
        var levels = shown.Find<ScrollView>(WindowTypeEnum.LevelPassWindow, "Levels");
        var before = levels.Offscreen;
        for (var level = 1; level <= 5; level++)
        {
            Press(level, "Premium");
            Press(level, "Basic");
            Assert.Equal(before, levels.Offscreen);
        }

        Assert.Equal(5, Records(shown).Count(static level => level is { PremiumRewardClaimed: true, BasicRewardClaimed: true }));
        Press(6, "Premium");
        Press(6, "Basic");
        Assert.NotEqual(before, levels.Offscreen); // Nothing is left here, so the list scrolls to the next reward.

        void Press(int level, string reward)
        {
            var column = shown.Find<SceneObject>(WindowTypeEnum.LevelPassWindow, "PrefabContainer").Children[level - 1];
            shown.Press(column.Find(reward)!.Find<Button>("ClaimButton"));
            shown.Game.Play(1);
        }
    }

    [Fact]
    public void One_press_claims_all_rewards_even_if_the_window_is_closed_at_once()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new ExperienceSignal { Experience = 70 + 90 + 120 });
        shown.Open(WindowTypeEnum.LevelPassWindow);
        shown.Press(shown.Find<Button>(WindowTypeEnum.LevelPassWindow, "ClaimAllButton"));
        shown.Signal(new CloseAllWindowsSignal());
        shown.Game.Play(3);
        Assert.Equal(3, Records(shown).Count(static level => level is { PremiumRewardClaimed: true, BasicRewardClaimed: true }));
        Assert.False(shown.Game.Get<LevelPassManager>().IsAnyReady);
    }

    [Fact]
    public void The_guide_speaks_of_presents_while_they_wait_in_the_open_window()
    {
        using var shown = new ShownInterface(BegunStory.From(new NewGameSO { FinishedTutorials = [TutorialTypeEnum.WelcomeTutorial] }));
        var spoken = shown.Game.Listen<DialogueSignal>();
        shown.Open(WindowTypeEnum.LevelPassWindow);
        shown.Game.Play(1);
        Assert.Empty(spoken);
        shown.Signal(new CloseAllWindowsSignal());
        shown.Game.Fire(new ExperienceSignal { Experience = 70 });
        shown.Game.Play(6);
        shown.Open(WindowTypeEnum.LevelPassWindow);
        shown.Game.Play(1);
        Assert.Equal(DialogueTypeEnum.LevelPassTutorialDialogue, Assert.Single(spoken).DialogueType);
        Assert.True(shown.IsOpen(WindowTypeEnum.LevelPassWindow));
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
            PremiumLevelPass = new()
            {
                LevelPassRewardType = LevelPassRewardTypeEnum.ResourceTypeEnum, ResourceTypeReward = ResourceTypeEnum.Iron, RewardValue = 10,
            },
        };
    }

    private static void Claim(ShownInterface shown, int level, bool isPremium) => shown.Game.Fire(new ClaimLevelPassSignal
    {
        Level = level,
        Premium = isPremium,
    });

    private static IReadOnlyList<LevelPassData> Records(ShownInterface shown) => shown.Game.Get<LevelPassManager>().LevelPassDataList;
}
