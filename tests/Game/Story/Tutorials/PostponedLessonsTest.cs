/*
 * Follows lessons that are stopped, refused or interrupted by a restart, and checks that they come
 * back and leave nothing behind. Some tests define short lessons with Teach and move them on with
 * signals, while two run through the game's own lessons in a game from BeginAfterWelcome.
 * TutorialManager tells which lesson is running, and Freedom what is still held from the player.
 * Most waits are simulated time, so the seconds in the steps and in Play belong together.
 */
using static Quenvell.Data.TutorialTypeEnum;
using static Quenvell.Tests.TaughtLessons;

namespace Quenvell.Tests;

/// <summary>Lessons that are stopped, or that had to wait.</summary>
public sealed class PostponedLessonsTest
{
    [Fact]
    public void Walking_away_from_a_lesson_lets_it_come_again()
    {
        // The first step unlocks the shop button and lasts one second, and the second waits, so
        // the lesson can be left halfway.
        using var game = Teach(
            (StockIntroductionTutorial, new() { TutorialSteps = [new() { WaitingTimeToNextStep = 1, FeatureToUnlock = UITypeEnum.ShopButton }, Waiting] }),
            (FunnelTutorial, new() { TutorialSteps = [Waiting] }));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        // A stop that names another lesson must not touch the running one.
        game.Fire(new StopTutorialSignal { TutorialType = FunnelTutorial });
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
        game.Fire(new StopTutorialSignal { TutorialType = StockIntroductionTutorial });
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);

        game.Fire(new TutorialSignal(FunnelTutorial));
        // Two seconds are longer than the first step of the stopped lesson, so a timer left over
        // from it would have interfered by now.
        game.Play(2);
        Assert.Equal((true, FunnelTutorial), (game.Get<TutorialManager>().IsTutorialStarted, game.Get<TutorialManager>().CurrentTutorial));

        game.Restart();
        // The unlock came from a lesson that was left, so it doesn't outlast the restart. Below,
        // the lesson is finished before the restart and the unlock stays.
        Assert.False(game.Get<LockedFeaturesManager>().CheckIfFeatureIsUnlocked(UITypeEnum.ShopButton));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        // 1.1 seconds carry the lesson past its one-second step, so the next signal ends the
        // waiting step and with it the lesson.
        game.Play(1.1);
        game.Fire(new GoToNextStepSignal());
        game.Restart();
        Assert.True(game.Get<LockedFeaturesManager>().CheckIfFeatureIsUnlocked(UITypeEnum.ShopButton));
    }

    [Fact]
    public void However_a_lesson_ends_the_player_has_all_that_it_took()
    {
        using var game = BeginAfterWelcome();
        var freedom = new Freedom(game);
        // The fixed seed repeats the same moments in each run, so a failure can be reproduced.
        var chance = new SeededRandom(5);
        var distance = game.Get<CameraManager>().CameraDistance;
        foreach (var lesson in game.Get<TutorialsSO>().Tutorials.Keys.Where(lesson => lesson != WelcomeTutorial))
        {
            // Three rounds stop each lesson after different numbers of ticks, below 240, and so in
            // different steps.
            for (var round = 0; round < 3; round++)
            {
                game.Fire(new TutorialSignal(lesson));
                game.Tick(chance.Below(240));
                game.Fire(new StopTutorialSignal());
                // The lesson stands on both sides so that a failure names it.
                Assert.Equal((lesson, ""), (lesson, freedom.Taken));
            }
        }

        // The camera gets a second to return, and the tolerance allows for the end of its
        // movement.
        game.Play(1);
        Assert.Equal(distance, game.Get<CameraManager>().CameraDistance, 0.01f);
    }

    [Fact]
    public void No_lesson_traps_a_player_who_presses_Escape_at_what_it_lights()
    {
        using var game = BeginAfterWelcome();
        var (tutorials, highlight) = (game.Get<TutorialManager>(), game.Get<HighlightModel>());
        var lit = 0;
        foreach (var (lesson, content) in game.Get<TutorialsSO>().Tutorials)
        {
            if (content.TutorialSteps.Exists(static step => step.IsObjectToSpawnStep)) continue; // The player would have to fly there.
            game.Fire(new TutorialSignal(lesson));
            for (var i = 0; tutorials.IsTaught(lesson); i++)
            {
                // A lesson that never ends would keep the loop going, so 100 rounds count as a
                // trap.
                Assert.True(i < 100, $"{lesson}");
                if (game.Get<ConversationInput>().IsTalking) game.Click(new Vector2(20, 20));
                game.Play(0.4);
                if (!highlight.IsOn) continue;
                game.Type(Key.Escape);
                // As in HighlightTest, 2.1 seconds are enough for a highlight to give up on what
                // can't be pressed. A target that is still there must be within reach.
                game.Play(2.1);
                if (highlight.Target is not { } target) continue;
                lit++;
                Assert.True(LitElement.FindChoices(target).Exists(game.Get<CanvasPointer>().Reaches), $"{lesson}");
                // The step is reported as done without a real press, so the lesson goes on
                // whatever the button would do.
                game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight });
            }
        }

        // If nothing was ever lit, the loop has checked nothing, and the test must not pass.
        Assert.NotEqual(0, lit);
    }

    [Fact]
    public void A_lesson_that_could_not_begin_comes_when_there_is_time_for_it()
    {
        var mission = new MissionSO { MissionIDTypeEnum = MissionIDTypeEnum.Quest001Mission01, MissionID = "1", TutorialType = FunnelTutorial };
        var quest = new QuestSO { QuestID = "1", MissionSOList = [mission] };
        using var game = Teach(
            [(StockIntroductionTutorial, new() { TutorialSteps = [Waiting] }), (FunnelTutorial, new() { TutorialSteps = [Waiting] })],
            bind => bind.Given(new QuestsSO { QuestsSOList = [quest] }));
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Get<QuestManager>().GetMissionByType(mission.MissionIDTypeEnum)!.IsCompleted = true;
        // The end of this mission calls for the funnel lesson while another is running, so it has
        // to wait.
        game.Fire(new MissionEndSignal { QuestId = "1", MissionId = "1" });
        Assert.Equal(StockIntroductionTutorial, game.Get<TutorialManager>().CurrentTutorial);

        game.Fire(new GoToNextStepSignal());
        game.Play(1);
        Assert.Equal((true, FunnelTutorial), (game.Get<TutorialManager>().IsTutorialStarted, game.Get<TutorialManager>().CurrentTutorial));

        // The funnel lesson is still unfinished, so it must come again after the restart without
        // another MissionEndSignal.
        game.Restart();
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Play(1);
        Assert.Equal((true, FunnelTutorial), (game.Get<TutorialManager>().IsTutorialStarted, game.Get<TutorialManager>().CurrentTutorial));
    }

    [Fact]
    public void The_second_part_of_a_lesson_comes_again_in_its_layer()
    {
        // The second lesson follows the first, but belongs to the Atom layer. It has to wait until
        // that layer is shown, even across a restart.
        using var game = Teach(
            (StockIntroductionTutorial, new() { TutorialSteps = [Waiting], NextTutorialType = FunnelTutorial }),
            (FunnelTutorial, new() { TutorialSteps = [Waiting], Layer = LayerTypeEnum.Atom }));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Fire(new GoToNextStepSignal());
        game.Play(1);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);

        game.Restart();
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Play(1);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Atom));
        game.Play(1);
        Assert.Equal((true, FunnelTutorial), (game.Get<TutorialManager>().IsTutorialStarted, game.Get<TutorialManager>().CurrentTutorial));
    }

    [Fact]
    public void A_lesson_that_points_at_nothing_leaves_the_player_in_peace_for_a_while()
    {
        using var game = Teach(LayerTypeEnum.QGP, Waiting);
        // The reason in Teach names the lesson as due whenever it is asked, so the rest alone
        // keeps it away: after 10 seconds it is still in force, after 40 it is over.
        game.Fire(new StopTutorialSignal { Rest = 30 });
        game.Play(10);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
        game.Play(30);
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
    }

    /// <summary>
    /// The caller owns the game and has to dispose it. The UI scene is loaded because lessons that
    /// light a button don't begin without it.
    /// </summary>
    private static PlayedGame BeginAfterWelcome()
    {
        var game = new PlayedGame(BegunStory.From(new NewGameSO { FinishedTutorials = [WelcomeTutorial] }));
        game.Get<ParticlesSettings>().ParticleCount = 4; // Fewer particles make these long tests faster.
        game.OpenGameScene();
        game.Load(SceneTypeEnum.UI);
        game.Host.TicksEachPicture = 20;
        return game;
    }
}
