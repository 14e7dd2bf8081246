/*
 * Checks when the banner for a new level appears, when it has to wait and when it is dropped. The
 * tests give experience, then hide the HUD, open a window, load a scene or restart, and look at
 * whether the banner in the UI scene is active. ExperienceManager remembers a level that still
 * awaits its celebration, and Limelight is busy while messages wait or are shown. Time has to be
 * played after a signal before the banner can be judged.
 */
namespace Quenvell.Tests;

public sealed class LevelUpMomentTest : IDisposable
{
    private readonly ShownInterface _interface = new();

    private PlayedGame Game => _interface.Game;

    private SceneObject Banner => Game.Scene(SceneTypeEnum.UI).Find("LevelUp")!;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_new_level_that_the_player_has_not_seen_before_closing_the_game_is_shown_when_they_return()
    {
        Game.Fire(new ExperienceSignal { Experience = 100 });
        // The calls run from left to right: the first restart shows the banner and thereby settles
        // it, so the second must not show it again.
        Assert.Equal((true, false), (IsSeenAfterRestart(), IsSeenAfterRestart()));

        bool IsSeenAfterRestart()
        {
            _interface.Restart();
            Game.Play(2);
            return Banner.Active;
        }
    }

    [Fact]
    public void A_new_level_is_shown_for_a_moment_and_does_not_outlast_a_hidden_hud()
    {
        var confetti = new List<Vector2>();
        // Notes where each burst of particles is emitted. The subscription ends with the banner.
        Game.Get<SignalBus>().Subscribe<UIFXPlayParticleSignal>(burst => confetti.Add(((Widget)burst.EmitterRect!).ScreenBox.Centre), Banner.Lifetime);
        Gain();
        Assert.True(Banner.Active);
        Assert.Equal(((Widget)Banner).ScreenBox.Centre, Assert.Single(confetti));
        // Hiding the HUD ends a banner that has already been shown for two seconds, so it doesn't
        // return with the HUD.
        Hide(true);
        Hide(false);
        Assert.False(Banner.Active);

        // A level that is reached while the HUD is hidden is shown later.
        Hide(true);
        Gain();
        Assert.False(Banner.Active);
        Hide(false);
        Assert.True(Banner.Active);
        Game.Play(5);
        Assert.False(Banner.Active);

        // If a window covers the message before the player has read it, the message comes again, unless it would come too late.
        Assert.Equal((true, false), (ComesAgainAfter(1.5), ComesAgainAfter(4)));
        Assert.False(Game.Get<ExperienceManager>().AwaitsCelebration);

        bool ComesAgainAfter(double seconds)
        {
            // Lets an earlier banner run out, so that the one seen at the end belongs to this
            // gain.
            Game.Play(5);
            Gain();
            _interface.Open(WindowTypeEnum.UpgradesWindow);
            Assert.False(Banner.Active);
            Game.Play(seconds);
            _interface.Signal(new CloseAllWindowsSignal());
            Game.Play(1);
            return Banner.Active;
        }

        void Gain()
        {
            // Has to be enough for a new level on every call, including the later ones, which
            // start from a higher level.
            Game.Fire(new ExperienceSignal { Experience = 3000 });
            Game.Play(2);
        }

        void Hide(bool isHidden)
        {
            Game.Fire(new ToggleInGameUISignal { IsEnabled = !isHidden });
            Game.Play(0.2);
        }
    }

    [Fact]
    public void A_level_up_waits_until_the_loading_screen_is_gone()
    {
        // The UI scene is already there, so only the loading screen on top of it holds the banner
        // back.
        Game.Load(SceneTypeEnum.LoadingScreen);
        Game.Fire(new ExperienceSignal { Experience = 100 });
        Game.Play(3);
        Assert.False(Banner.Active);
        Game.Do(() => Game.Get<Scenes>().Unload(nameof(SceneTypeEnum.LoadingScreen)));
        Game.Play(1);
        Assert.True(Banner.Active);
    }

    [Fact]
    public void A_level_is_celebrated_after_the_player_has_opened_capsules()
    {
        Game.Pay(ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1);
        Game.Play(8); // New resources are celebrated as well.
        Game.Fire(new ExperienceSignal { Experience = 100 });
        // Follows the experience without a tick in between, so the capsule opens before the banner
        // has had its time.
        Game.Fire(new OpenSchrodingerCapsuleSignal());
        Game.Play(3);
        Game.Fire(new SchrodingerCapsuleSceneSignal { State = false });
        Game.Play(3);
        // The banner must be on screen and no longer be waiting, or it would come a second time.
        Assert.Equal((true, false), (Banner.Active, Game.Get<ExperienceManager>().AwaitsCelebration));
        Assert.True(Game.Get<PlayerFreedom>().SeesWorld);
    }

    [Fact]
    public void A_level_up_is_shown_during_a_lesson_that_only_speaks()
    {
        // A started tutorial alone must not hold the banner back.
        Game.Get<TutorialManager>().IsTutorialStarted = true;
        Game.Fire(new ExperienceSignal { Experience = 100 });
        Game.Play(2);
        Assert.True(Banner.Active);
    }

    [Fact]
    public void A_level_reached_behind_a_window_is_celebrated_when_it_closes_before_all_that_also_waited()
    {
        var limelight = Game.Get<Limelight>();
        var quest = Game.Scene(SceneTypeEnum.UI).Find("QuestDone")!;
        var quests = Game.Get<QuestMediator>().GetQuests();
        quests[^1].Claimed = false; // Otherwise, the story would end here.
        _interface.Open(WindowTypeEnum.QuestWindow);
        Game.Fire(new QuestFinishSignal { QuestType = quests[0].QuestTypeEnum });
        Game.Fire(new ExperienceSignal { Experience = 3000 });
        Game.Play(2);
        // Both messages are waiting behind the window, which keeps the limelight taken.
        Assert.False(limelight.IsFree);
        _interface.Signal(new CloseAllWindowsSignal());
        var seen = new List<string>();
        // Looks every 0.1 s for at most 10 s, so a message that never ends fails the test instead
        // of hanging it.
        for (var i = 0; i < 100 && !limelight.IsFree; i++)
        {
            Game.Play(0.1);
            // If both were visible at once, this would give "questlevel" and fail the comparison.
            // Messages must follow one another, the quest first.
            var now = (quest.Active ? "quest" : "") + (Banner.Active ? "level" : "");
            // Adds a name only when it changes, so a message seen in many steps is listed once.
            if (now.Length > 0 && seen.LastOrDefault() != now) seen.Add(now);
        }

        Assert.Equal(["quest", "level"], seen);
    }
}
