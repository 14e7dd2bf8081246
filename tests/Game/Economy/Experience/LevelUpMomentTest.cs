namespace Quenvell.Tests;

public sealed class LevelUpMomentTest
{
    [Fact]
    public void A_new_level_that_the_player_has_not_seen_before_closing_the_game_is_shown_when_they_return()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new ExperienceSignal { Experience = 100 });
        Assert.Equal((true, false), (IsSeenAfterRestart(), IsSeenAfterRestart()));

        bool IsSeenAfterRestart()
        {
            shown.Restart();
            shown.Game.Play(2);
            return shown.Game.Scene(SceneTypeEnum.UI).Find("LevelUp")!.Active;
        }
    }

    [Fact]
    public void A_new_level_is_shown_for_a_moment_and_does_not_outlast_a_hidden_hud()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        var level = shown.Game.Scene(SceneTypeEnum.UI).Find("LevelUp")!;
        var confetti = new List<Vector2>();
        game.Get<SignalBus>().Subscribe<UIFXPlayParticleSignal>(burst => confetti.Add(((Widget)burst.EmitterRect!).ScreenBox.Centre), level.Lifetime);
        Gain();
        Assert.True(level.Active);
        Assert.Equal(((Widget)level).ScreenBox.Centre, Assert.Single(confetti));
        Hide(true);
        Hide(false);
        Assert.False(level.Active);

        // A level that is reached while the HUD is hidden is shown later.
        Hide(true);
        Gain();
        Assert.False(level.Active);
        Hide(false);
        Assert.True(level.Active);
        game.Play(3);
        Assert.False(level.Active);

        // If a window covers the message before the player has read it, the message comes again, unless it would come too late.
        Assert.Equal((true, false), (ComesAgainAfter(1.5), ComesAgainAfter(4)));
        Assert.False(game.Get<ExperienceManager>().AwaitsCelebration);

        bool ComesAgainAfter(double seconds)
        {
            game.Play(4);
            Gain();
            shown.Open(WindowTypeEnum.UpgradesWindow);
            Assert.False(level.Active);
            game.Play(seconds);
            shown.Signal(new CloseAllWindowsSignal());
            game.Play(1);
            return level.Active;
        }

        void Gain()
        {
            game.Fire(new ExperienceSignal { Experience = 3000 });
            game.Play(2);
        }

        void Hide(bool isHidden)
        {
            game.Fire(new ToggleInGameUISignal { IsEnabled = !isHidden });
            game.Play(0.2);
        }
    }

    [Fact]
    public void A_level_up_waits_until_the_loading_screen_is_gone()
    {
        using var shown = new ShownInterface();
        shown.Game.Load(SceneTypeEnum.LoadingScreen);
        shown.Game.Fire(new ExperienceSignal { Experience = 100 });
        shown.Game.Play(3);
        Assert.False(shown.Game.Scene(SceneTypeEnum.UI).Find("LevelUp")!.Active);
        shown.Game.Do(() => shown.Game.Get<Scenes>().Unload(nameof(SceneTypeEnum.LoadingScreen)));
        shown.Game.Play(1);
        Assert.True(shown.Game.Scene(SceneTypeEnum.UI).Find("LevelUp")!.Active);
    }

    [Fact]
    public void A_level_is_celebrated_after_the_player_has_opened_capsules()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        game.Pay(ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1);
        game.Play(8); // New resources are celebrated as well.
        game.Fire(new ExperienceSignal { Experience = 100 });
        game.Fire(new OpenSchrodingerCapsuleSignal());
        game.Play(3);
        game.Fire(new SchrodingerCapsuleSceneSignal { State = false });
        game.Play(3);
        Assert.Equal((true, false), (game.Scene(SceneTypeEnum.UI).Find("LevelUp")!.Active, game.Get<ExperienceManager>().AwaitsCelebration));
        Assert.True(game.Get<PlayerFreedom>().SeesWorld);
    }

    [Fact]
    public void A_level_up_is_shown_during_a_lesson_that_only_speaks()
    {
        using var shown = new ShownInterface();
        shown.Game.Get<TutorialManager>().IsTutorialStarted = true;
        shown.Game.Fire(new ExperienceSignal { Experience = 100 });
        shown.Game.Play(2);
        Assert.True(shown.Game.Scene(SceneTypeEnum.UI).Find("LevelUp")!.Active);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_level_up_shows_the_gifts_of_the_level_pass_that_the_player_has_not_claimed_yet(int claimed)
    {
        using var shown = new ShownInterface();
        shown.Open(WindowTypeEnum.UpgradesWindow);
        shown.Game.Fire(new ExperienceSignal { Experience = 100 });
        for (var i = 0; i < claimed; i++) shown.Game.Fire(new ClaimLevelPassSignal { Level = 1, Premium = i == 0 });
        shown.Signal(new CloseAllWindowsSignal());
        shown.Game.Play(1);
        var level = shown.Game.Scene(SceneTypeEnum.UI).Find("LevelUp")!;
        Assert.Equal((true, claimed < 2, 2 - claimed), (level.Active, level.Find("Gain")!.Active, level.Find("Gifts")!.Get<ItemList>()!.Count));
    }

    [Fact]
    public void A_level_reached_behind_a_window_is_celebrated_when_it_closes_before_all_that_also_waited()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        var limelight = shown.Game.Get<Limelight>();
        var level = game.Scene(SceneTypeEnum.UI).Find("LevelUp")!;
        var quest = game.Scene(SceneTypeEnum.UI).Find("QuestDone")!;
        var quests = game.Get<QuestMediator>().GetQuests();
        quests[^1].Claimed = false; // Otherwise, the story would end here.
        shown.Open(WindowTypeEnum.QuestWindow);
        game.Fire(new QuestFinishSignal { QuestType = quests[0].QuestTypeEnum });
        game.Fire(new ExperienceSignal { Experience = 3000 });
        game.Play(2);
        Assert.False(limelight.IsFree);
        shown.Signal(new CloseAllWindowsSignal());
        var seen = new List<string>();
        for (var i = 0; i < 100 && !limelight.IsFree; i++)
        {
            game.Play(0.1);
            var now = (quest.Active ? "quest" : "") + (level.Active ? "level" : "");
            if (now.Length > 0 && seen.LastOrDefault() != now) seen.Add(now);
        }

        Assert.Equal(["quest", "level"], seen);
    }
}
