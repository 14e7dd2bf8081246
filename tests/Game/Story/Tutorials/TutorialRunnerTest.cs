using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Tests;

public sealed class TutorialRunnerTest
{
    private static readonly TutorialStepSO Wait = new() { IsWaitingForAction = true };

    [Fact]
    public void A_lesson_goes_on_when_what_it_waits_for_has_happened()
    {
        using var game = Teach((StockIntroductionTutorial, new TutorialSO
        {
            TutorialSteps =
            [
                new() { IsSingleTutorialHintSpawn = true, TutorialHintType = TutorialHintTypeEnum.SwipeToFly, FeatureToUnlock = UITypeEnum.ShopButton },
                new() { WaitingTimeToNextStep = 0.5f, FeatureToUnlock = UITypeEnum.UpgradesButton },
                new() { IsWaitingForAction = true, FeatureToUnlock = UITypeEnum.ResourcesButton },
                new()
                {
                    DialogueType = DialogueTypeEnum.TutorialWIPDialogue,
                    UIElements = [UITypeEnum.StarCoreBuild, UITypeEnum.StarCoreCounter],
                    FeatureToUnlock = UITypeEnum.QuestButton,
                },
                new() { FeatureToUnlock = UITypeEnum.StructuresButton },
            ],
        }));
        var (unlocked, lit) = (game.Listen<UnlockFeatureSignal>(), game.Listen<HighlightElementSignal>());
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        Assert.Equal([UITypeEnum.ShopButton, UITypeEnum.UpgradesButton], unlocked.Select(signal => signal.FeatureType));

        game.Play(0.6);
        Assert.Equal(UITypeEnum.ResourcesButton, unlocked[^1].FeatureType);
        game.Play(5);
        game.Fire(new GoToNextStepSignal());
        Assert.Equal(UITypeEnum.QuestButton, unlocked[^1].FeatureType);
        Assert.Empty(lit);

        game.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation, BlockInput = true });
        game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight });
        Assert.Equal(
            [(UITypeEnum.StarCoreBuild, true), (UITypeEnum.StarCoreBuild, false), (UITypeEnum.StarCoreCounter, true)],
            lit.Select(signal => (signal.UIElementToHighlight, signal.IsHighlighted)));
        game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight });
        Assert.Equal(UITypeEnum.StructuresButton, unlocked[^1].FeatureType);
        Assert.False(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));
        game.Fire(new GoToNextStepSignal());
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));
    }

    [Fact]
    public void A_dialogue_that_does_not_hold_the_player_lights_its_topic_at_once_and_ends_with_a_press_on_it()
    {
        var talk = new TutorialStepSO { DialogueType = DialogueTypeEnum.TutorialWIPDialogue, BlockInput = false };
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [talk, talk, new() { UIElements = [UITypeEnum.StarCoreBuild] }, talk] }));
        var (lit, done) = (game.Listen<HighlightElementSignal>(), game.Listen<TutorialCompletionSignal>());
        var end = new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation };
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        Assert.Empty(lit); // There is more text first.
        game.Fire(end);
        Assert.True(Assert.Single(lit).IsHighlighted);
        Assert.True(game.Get<ConversationInput>().IsTalking);

        var ends = game.Listen<UICharacterConversationSignal>();
        game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight, IsPressed = true });
        Assert.Equal(
            [ModifyConversationStateEnum.EndConversation, ModifyConversationStateEnum.PushMonologue], ends.Select(signal => signal.ModifyConversationState));
        Assert.Empty(done);
        game.Play(3);
        game.Fire(new StopTutorialSignal());
        Assert.Single(done); // The player has already heard the last text.
    }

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
    public void Windows_that_the_player_opens_while_the_guide_speaks_stay_open()
    {
        var talk = new TutorialStepSO
        {
            DialogueType = DialogueTypeEnum.TutorialWIPDialogue,
            BlockInput = false,
            TutorialStepCustomActionType = TutorialStepCustomActionTypeEnum.CloseAllWindows,
        };
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [talk, Wait] }));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        var closed = game.Listen<CloseAllWindowsSignal>();
        game.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation });
        Assert.Empty(closed);
    }

    [Fact]
    public void A_window_that_is_opened_before_the_first_highlight_stays_open_and_the_lesson_waits()
    {
        TutorialSO lesson = new() { TutorialSteps = [new() { WaitingTimeToNextStep = 0.5f }, new() { UIElements = [UITypeEnum.UpgradesButton] }] };
        using var shown = new ShownInterface(new TestBindings(bind =>
        {
            bind.Given(new NewGameSO { FinishedTutorials = [WelcomeTutorial] });
            bind.Given(new TutorialsSO { Tutorials = { [StockIntroductionTutorial] = lesson } });
        }));
        var lit = shown.Game.Listen<HighlightElementSignal>();
        shown.Game.Fire(new TutorialSignal(StockIntroductionTutorial));
        shown.Open(WindowTypeEnum.QuestWindow);
        shown.Game.Play(2);
        Assert.Equal((true, 0), (shown.IsOpen(WindowTypeEnum.QuestWindow), lit.Count));
        shown.Game.Fire(new CloseAllWindowsSignal());
        shown.Game.Play(0.5);
        Assert.Single(lit);
    }

    [Fact]
    public void A_wish_during_a_lesson_is_dropped_and_late_reports_change_nothing()
    {
        using var game = Teach(
            (StockIntroductionTutorial, new() { TutorialSteps = [Wait], NextTutorialType = FunnelTutorial }),
            (FunnelTutorial, new() { TutorialSteps = [Wait] }));
        var done = game.Listen<TutorialCompletionSignal>();
        game.Fire(new TutorialSignal(TestTutorial));
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
        Assert.Single(game.Log.TakeErrors()); // This lesson has no steps.

        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Fire(new TutorialSignal(FunnelTutorial));
        Assert.Equal(StockIntroductionTutorial, game.Get<TutorialManager>().CurrentTutorial);
        for (var i = 0; i < 5; i++) game.Fire(new GoToNextStepSignal());
        game.Fire(new TutorialSignal(StockIntroductionTutorial));

        Assert.Equal([StockIntroductionTutorial, FunnelTutorial], done.Select(signal => signal.TutorialType));
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void Walking_away_from_a_lesson_lets_it_come_again()
    {
        using var game = Teach(
            (StockIntroductionTutorial, new() { TutorialSteps = [new() { WaitingTimeToNextStep = 1, FeatureToUnlock = UITypeEnum.ShopButton }, Wait] }),
            (FunnelTutorial, new() { TutorialSteps = [Wait] }));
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
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [learned, Wait] }));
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
        game.Fire(new ChangeInputStateSignal { State = InputStateEnum.Default });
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
    public void Flying_on_ends_the_view_of_a_place()
    {
        using var game = Teach(
            null,
            new() { IsCameraMovementStep = true, IsCameraMovingToTarget = true, CameraMovementTime = 0.5f },
            new() { WaitingTimeToNextStep = 30 },
            new() { IsCameraMovementStep = true, IsCameraMovingFromTarget = true, CameraMovementTime = 0.5f });
        game.Play(2);
        Assert.False(game.Get<TutorialManager>().IsTutorialDone(FunnelTutorial));
        game.Host.Give(new InputEvent(InputEventKind.KeyDown, Key.W));
        game.Play(1.5);
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(FunnelTutorial));
    }

    [Fact]
    public void A_step_also_ends_when_the_player_completes_its_mission_in_another_way()
    {
        var waiting = new TutorialStepSO { IsWaitingForAction = true, TaughtMission = MissionIDTypeEnum.Quest001Mission01 };
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [waiting, waiting, Wait] }));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Fire(new MissionCompleteSignal { MissionIdType = MissionIDTypeEnum.Quest001Mission02 });
        Assert.False(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));

        game.Get<QuestManager>().GetMissionByType(MissionIDTypeEnum.Quest001Mission01)!.IsCompleted = true;
        game.Fire(new MissionCompleteSignal { MissionIdType = MissionIDTypeEnum.Quest001Mission01 });
        game.Fire(new GoToNextStepSignal());
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));
    }

    [Fact]
    public void A_lesson_that_could_not_begin_comes_when_there_is_time_for_it()
    {
        var mission = new MissionSO { MissionIDTypeEnum = MissionIDTypeEnum.Quest001Mission01, MissionID = "1", TutorialType = FunnelTutorial };
        var quest = new QuestSO { QuestID = "1", MissionSOList = [mission] };
        using var game = Teach(
            [(StockIntroductionTutorial, new() { TutorialSteps = [Wait] }), (FunnelTutorial, new() { TutorialSteps = [Wait] })],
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
            (StockIntroductionTutorial, new() { TutorialSteps = [Wait], NextTutorialType = FunnelTutorial }),
            (FunnelTutorial, new() { TutorialSteps = [Wait], Layer = LayerTypeEnum.Atom }));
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
        using var game = Teach(LayerTypeEnum.QGP, Wait);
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

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_journey_that_the_lesson_asks_for_counts_also_if_the_player_started_it(bool hasWaited)
    {
        using var game = Teach(
            null,
            new() { Layer = LayerTypeEnum.QGP, UIElements = [UITypeEnum.StarCoreBuild] },
            new() { Layer = LayerTypeEnum.Atom, IsWaitingForAction = true, FeatureToUnlock = UITypeEnum.ShopButton });
        var unlocked = game.Listen<UnlockFeatureSignal>();
        if (!hasWaited) game.Fire(new StopTutorialSignal());
        game.Fire(new WormholeSignal { LayerToSwitch = LayerTypeEnum.Atom });
        if (hasWaited) game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight });
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Atom));
        game.Tick(5);
        Assert.Empty(unlocked);

        game.Fire(new WormholeAnimationEndSignal { CurrentLayer = LayerTypeEnum.Atom });
        game.Play(1);
        Assert.Equal(UITypeEnum.ShopButton, Assert.Single(unlocked).FeatureType);
    }

    [Fact]
    public void A_lesson_that_points_at_nothing_leaves_the_player_in_peace_for_a_while()
    {
        using var game = Teach(LayerTypeEnum.QGP, Wait);
        game.Fire(new StopTutorialSignal { Rest = 30 });
        game.Play(10);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
        game.Play(30);
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_player_can_fly_on_at_every_highlight()
    {
        var press = new TutorialStepSO { UIElements = [UITypeEnum.StarCoreBuild] };
        using var game = Teach((FunnelTutorial, new() { TutorialSteps = [press, press] }));
        for (var pressed = 0; pressed < 2; pressed++)
        {
            game.Fire(new TutorialSignal(FunnelTutorial));
            if (pressed > 0) game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight, IsPressed = true });
            Assert.Equal((true, false), (game.Get<TutorialManager>().IsTutorialStarted, game.Get<GameInputModel>().IsBlocked));
            game.Do(() => game.Get<CameraModel>().InvokeJoystickMovePerformed(Vector2.One));
            Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
            game.Play(0.5);
        }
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
        player.Game.Do(() => player.Game.Get<CameraModel>().InvokeFly(new Vector3(150, 0, 0)));
        player.Game.Play(6);
        Assert.InRange(Vector3.Distance(player.Place, new Vector3(150, 0, 0)), 0, 20);
        Assert.False(player.Game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(0.9f, false)]
    public void A_flying_player_hears_of_something_new_but_is_taken_nowhere(float cameraMovementTime, bool begins)
    {
        var step = new TutorialStepSO { IsWaitingForAction = true, CameraMovementTime = cameraMovementTime };
        using var game = Teach([(FunnelTutorial, new() { TutorialSteps = [step] })], static bind => bind.TutorialReason<OwedLesson>());
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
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

    [Fact]
    public void A_lesson_skips_an_upgrade_that_the_player_has_already_bought()
    {
        using var game = Teach(null, Wait, new() { IsWaitingForAction = true, Teaches = UITypeEnum.UpgradesWindowUpgradeStorageButton });
        game.Pay(ResourceTypeEnum.Quark, 1000);
        game.Do(() => game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.StorageCapacity));
        game.Fire(new GoToNextStepSignal());
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(FunnelTutorial));
    }

    [Fact]
    public void A_lesson_waits_for_the_button_that_it_is_about()
    {
        using var game = Teach(
            (FunnelTutorial, new() { TutorialSteps = [new() { UIElements = [UITypeEnum.UpgradesButton], FeatureToUnlock = UITypeEnum.UpgradesButton }] }));
        game.Fire(new TutorialSignal(FunnelTutorial));
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
        game.Load(SceneTypeEnum.UI);
        game.Fire(new TutorialSignal(FunnelTutorial));
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_mission_done_without_its_lesson_completes_the_lesson_and_unlocks_its_feature()
    {
        using var game = Teach((FunnelTutorial, new()
        {
            TaughtMission = MissionIDTypeEnum.Quest001Mission02,
            TutorialSteps = [new() { IsWaitingForAction = true, FeatureToUnlock = UITypeEnum.ShopButton }],
        }));
        game.Get<QuestManager>().GetMissionByType(MissionIDTypeEnum.Quest001Mission02)!.IsCompleted = true;
        game.Fire(new MissionCompleteSignal { MissionIdType = MissionIDTypeEnum.Quest001Mission02 });
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(FunnelTutorial));
        Assert.True(game.Get<LockedFeaturesManager>().CheckIfFeatureIsUnlocked(UITypeEnum.ShopButton));
    }

    /// <summary>Starts a game in which a claimed quest has started the lesson.</summary>
    private static PlayedGame Teach(LayerTypeEnum? layer, params TutorialStepSO[] steps)
    {
        var game = Teach(
            [(FunnelTutorial, new() { Layer = layer, TutorialSteps = [.. steps] })],
            static bind => bind.TutorialReason<OwedLesson>());
        game.ShowThroughCamera();
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Play(1);
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
        return game;
    }

    private static PlayedGame Teach(params (TutorialTypeEnum Type, TutorialSO Lesson)[] lessons) => Teach(lessons, _ => { });

    private static PlayedGame Teach((TutorialTypeEnum Type, TutorialSO Lesson)[] lessons, Action<Bindings> more) => new(new TestBindings(bind =>
    {
        bind.Given(new NewGameSO { FinishedTutorials = [WelcomeTutorial] });
        bind.Given(new TutorialsSO { Tutorials = lessons.ToDictionary(lesson => lesson.Type, lesson => lesson.Lesson) });
        more(bind);
    }));

    private sealed class OwedLesson : ITutorialReason
    {
        public void FindDue(List<TutorialTypeEnum> due) => due.Add(FunnelTutorial);
    }
}
