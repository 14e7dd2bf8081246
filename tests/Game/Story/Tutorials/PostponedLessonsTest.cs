using static Quenvell.Data.TutorialTypeEnum;
using static Quenvell.Tests.TaughtLessons;

namespace Quenvell.Tests;

/// <summary>Lessons that the player leaves, declines or is too busy for.</summary>
public sealed class PostponedLessonsTest
{
    [Fact]
    public void Leaving_before_the_first_words_lets_the_lesson_come_again()
    {
        var talk = new TutorialStepSO { DialogueType = DialogueTypeEnum.TutorialWIPDialogue, BlockInput = false };
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [talk] }));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Play(0.5);
        game.Fire(new StopTutorialSignal());
        Assert.Equal((false, false), (game.Get<ConversationInput>().IsTalking, game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial)));
    }

    [Fact]
    public void Walking_away_from_a_lesson_lets_it_come_again()
    {
        using var game = Teach(
            (StockIntroductionTutorial, new() { TutorialSteps = [new() { WaitingTimeToNextStep = 1, FeatureToUnlock = UITypeEnum.ShopButton }, Waiting] }),
            (FunnelTutorial, new() { TutorialSteps = [Waiting] }));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Fire(new StopTutorialSignal { TutorialType = FunnelTutorial });
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
        game.Fire(new StopTutorialSignal { TutorialType = StockIntroductionTutorial });
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);

        game.Fire(new TutorialSignal(FunnelTutorial));
        game.Play(2);
        Assert.Equal((true, FunnelTutorial), (game.Get<TutorialManager>().IsTutorialStarted, game.Get<TutorialManager>().CurrentTutorial));

        game.Restart();
        Assert.False(game.Get<LockedFeaturesManager>().CheckIfFeatureIsUnlocked(UITypeEnum.ShopButton));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Play(1.1);
        game.Fire(new GoToNextStepSignal());
        game.Restart();
        Assert.True(game.Get<LockedFeaturesManager>().CheckIfFeatureIsUnlocked(UITypeEnum.ShopButton));
    }

    [Fact]
    public void Leaving_a_lesson_that_has_only_words_left_keeps_what_it_opened()
    {
        var learned = new TutorialStepSO
        {
            FeatureToUnlock = UITypeEnum.ShopButton,
            TutorialStepCustomActionType = TutorialStepCustomActionTypeEnum.SetCompleteTutorialStateAndContinueTutorial,
            IsWaitingForAction = true,
        };
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [learned, Waiting] }));
        var done = game.Listen<TutorialCompletionSignal>();
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
        Assert.Empty(done);

        game.Restart();
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));
        Assert.True(game.Get<LockedFeaturesManager>().CheckIfFeatureIsUnlocked(UITypeEnum.ShopButton));
    }

    [Fact]
    public void However_a_lesson_ends_the_player_has_all_that_it_took()
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { FinishedTutorials = [WelcomeTutorial] }));
        game.Get<ParticlesSettings>().ParticleCount = 4; // Fewer particles make this long test faster.
        game.OpenGameScene();
        game.Load(SceneTypeEnum.UI);
        game.Host.TicksEachPicture = 20;
        var freedom = new Freedom(game);
        var chance = new SeededRandom(5);
        var distance = game.Get<CameraManager>().CameraDistance;
        foreach (var lesson in game.Get<TutorialsSO>().Tutorials.Keys.Where(lesson => lesson != WelcomeTutorial))
        {
            for (var round = 0; round < 3; round++)
            {
                game.Fire(new TutorialSignal(lesson));
                game.Tick(chance.Below(240));
                game.Fire(new StopTutorialSignal());
                Assert.Equal((lesson, ""), (lesson, freedom.Taken));
            }
        }

        game.Play(1);
        Assert.Equal(distance, game.Get<CameraManager>().CameraDistance, 0.01f);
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
        game.Fire(new MissionEndSignal { QuestId = "1", MissionId = "1" });
        Assert.Equal(StockIntroductionTutorial, game.Get<TutorialManager>().CurrentTutorial);

        game.Fire(new GoToNextStepSignal());
        game.Play(1);
        Assert.Equal((true, FunnelTutorial), (game.Get<TutorialManager>().IsTutorialStarted, game.Get<TutorialManager>().CurrentTutorial));

        game.Restart();
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Play(1);
        Assert.Equal((true, FunnelTutorial), (game.Get<TutorialManager>().IsTutorialStarted, game.Get<TutorialManager>().CurrentTutorial));
    }

    [Fact]
    public void The_second_part_of_a_lesson_comes_again_in_its_layer()
    {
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
    public void Travelling_on_leaves_the_lesson_which_comes_again_on_return()
    {
        using var game = Teach(LayerTypeEnum.QGP, Waiting);
        game.Fire(new WormholeSignal { LayerToSwitch = LayerTypeEnum.Atom });
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Atom));
        game.Fire(new WormholeAnimationEndSignal { CurrentLayer = LayerTypeEnum.Atom });
        game.Play(2);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.QGP));
        game.Play(2);
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_lesson_that_points_at_nothing_leaves_the_player_in_peace_for_a_while()
    {
        using var game = Teach(LayerTypeEnum.QGP, Waiting);
        game.Fire(new StopTutorialSignal { Rest = 30 });
        game.Play(10);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
        game.Play(30);
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_lesson_does_not_take_a_player_who_has_just_set_out_elsewhere()
    {
        var tour = new TutorialStepSO { IsCameraMovementStep = true, IsCameraMovingToTarget = true, CameraMovementTime = 0.9f };
        using var player = new PlayerInWorld(new TestBindings(bind =>
        {
            bind.Given(new NewGameSO { FinishedTutorials = [WelcomeTutorial] });
            bind.Given(new TutorialsSO { Tutorials = { [FunnelTutorial] = new() { TutorialSteps = [new() { WaitingTimeToNextStep = 0.3f }, tour] } } });
        }));
        player.Game.Fire(new TutorialSignal(FunnelTutorial));
        player.Game.Do(() => player.Game.Get<CameraModel>().InvokeSetCameraPosition(new Vector3(150, 0, 0), 2));
        player.Game.Play(6);
        Assert.InRange(Vector3.Distance(player.Place, new Vector3(150, 0, 0)), 0, 20);
        Assert.False(player.Game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_press_ends_the_look_at_a_place_and_the_lesson_comes_again_if_the_player_has_not_seen_it()
    {
        var there = new TutorialStepSO { IsCameraMovementStep = true, IsCameraMovingToTarget = true, CameraMovementTime = 0.5f };
        using var player = new PlayerInWorld(new TestBindings(bind =>
        {
            bind.Given(new NewGameSO { FinishedTutorials = [WelcomeTutorial] });
            bind.Given(new TutorialsSO { Tutorials = { [FunnelTutorial] = new() { TutorialSteps = [there, new() { WaitingTimeToNextStep = 9 }, Waiting] } } });
        }));
        var game = player.Game;
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        var tutorials = game.Get<TutorialManager>();
        Look(0.3);
        Assert.False(tutorials.IsTutorialStarted || tutorials.IsTutorialDone(FunnelTutorial));
        game.Play(4); // The press was also a flight.
        var steps = game.Listen<GoToNextStepSignal>();
        Look(1.2);
        Assert.Equal((true, 2), (tutorials.IsTutorialStarted, steps.Count));

        void Look(double seconds)
        {
            game.Fire(new TutorialSignal(FunnelTutorial));
            game.Play(there.CameraMovementTime + seconds);
            foreach (var kind in (InputEventKind[])[InputEventKind.PointerDown, InputEventKind.PointerUp])
            {
                game.Host.Give(new InputEvent(kind, Key.MouseLeft, new Vector2(500)));
                game.Play(0.1);
            }
        }
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(0.9f, false)]
    public void A_flying_player_hears_of_something_new_but_is_taken_nowhere(float cameraMovementTime, bool begins)
    {
        var step = new TutorialStepSO { IsWaitingForAction = true, CameraMovementTime = cameraMovementTime };
        using var game = Teach([(FunnelTutorial, new() { TutorialSteps = [step] })], static bind => bind.TutorialReason<OwedLesson>());
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Fire(new OnStartFollowPlanetSignal());
        for (var time = 0; time < 30; time++)
        {
            game.Do(() => game.Get<CameraModel>().InvokeJoystickMovePerformed(Vector2.One));
            game.Play(0.2);
        }

        Assert.Equal(begins, game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_player_who_declines_repeatedly_is_asked_less_and_less_often()
    {
        var step = new TutorialStepSO { DialogueType = DialogueTypeEnum.FunnelTutorialDialogue, BlockInput = false, UIElements = [UITypeEnum.StarCoreBuild] };
        using var game = Teach((FunnelTutorial, new() { TutorialSteps = [step] }));
        var rests = game.Listen<StopTutorialSignal>();
        for (var time = 0; time < 3; time++)
        {
            game.Fire(new TutorialSignal(FunnelTutorial));
            game.Do(() => game.Get<CameraModel>().InvokeJoystickMovePerformed(Vector2.One));
            game.Play(0.5);
        }

        Assert.Equal([300, 1200, 2700], rests.Select(static stop => stop.Rest));
    }
}
