using static Quenvell.Data.TutorialTypeEnum;
using static Quenvell.Tests.TaughtLessons;

namespace Quenvell.Tests;

public sealed class TutorialRunnerTest
{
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
    public void The_guide_finishes_speaking_though_the_player_has_pressed_the_last_button_of_the_lesson()
    {
        var talk = new TutorialStepSO { DialogueType = DialogueTypeEnum.TutorialWIPDialogue, BlockInput = false };
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [talk, new() { UIElements = [UITypeEnum.StarCoreBuild] }] }));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight, IsPressed = true });
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));
        Assert.True(game.Get<ConversationInput>().IsTalking);
        game.Fire(new WormholeAnimationEndSignal());
        Assert.False(game.Get<ConversationInput>().IsTalking); // It was about something in another layer.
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
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [talk, Waiting] }));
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
    public void What_the_guide_says_about_the_world_waits_while_the_player_looks_at_a_window()
    {
        TutorialSO lesson = new() { TutorialSteps = [new() { DialogueType = DialogueTypeEnum.TutorialWIPDialogue, BlockInput = false }] };
        using var shown = new ShownInterface(new TestBindings(bind =>
        {
            bind.Given(new NewGameSO { FinishedTutorials = [WelcomeTutorial] });
            bind.Given(new TutorialsSO { Tutorials = { [StockIntroductionTutorial] = lesson } });
        }));
        var speech = shown.Game.Scene(SceneTypeEnum.UI).Find("WindowRoot")!.Find<Widget>("SpeechBubble");
        shown.Game.Fire(new TutorialSignal(StockIntroductionTutorial));
        shown.Game.Play(1);
        Assert.True(speech.ActiveInTree);
        shown.Open(WindowTypeEnum.QuestWindow);
        shown.Game.Play(60);
        Assert.Equal((false, false), (speech.ActiveInTree, shown.Game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial)));
        shown.Type(Key.Escape);
        shown.Game.Play(1);
        Assert.Equal((true, false), (speech.ActiveInTree, shown.IsOpen(WindowTypeEnum.QuestWindow)));
        shown.Game.PlayUntil(() => shown.Game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));
    }

    [Fact]
    public void A_wish_during_a_lesson_is_dropped_and_late_reports_change_nothing()
    {
        using var game = Teach(
            (StockIntroductionTutorial, new() { TutorialSteps = [Waiting], NextTutorialType = FunnelTutorial }),
            (FunnelTutorial, new() { TutorialSteps = [Waiting] }));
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
    public void After_a_view_of_a_place_the_menus_return_when_their_buttons_can_be_pressed()
    {
        var lesson = new TutorialSO
        {
            HideLeftMenu = true,
            TutorialSteps =
            [
                new() { IsCameraMovementStep = true, IsCameraMovingToTarget = true, CameraMovementTime = 0.9f },
                new() { IsCameraMovementStep = true, IsCameraMovingFromTarget = true, CameraMovementTime = 0.9f },
                Waiting,
            ],
        };
        using var player = new PlayerInWorld(new TestBindings(bind =>
        {
            bind.Given(new NewGameSO { FinishedTutorials = [WelcomeTutorial] });
            bind.Given(new TutorialsSO { Tutorials = { [StockIntroductionTutorial] = lesson } });
        }));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        var bar = game.Scene(SceneTypeEnum.UI).Find<Button>("ExpBar");
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Play(0.5);
        Assert.False(bar.ActiveInTree);
        for (var i = 0; i < 180 && !bar.ActiveInTree; i++) game.Tick();
        game.Tick(2);
        Assert.True(bar.ActiveInTree && bar.IsInteractable);
    }

    [Fact]
    public void A_step_also_ends_when_the_player_completes_its_mission_in_another_way()
    {
        var waiting = new TutorialStepSO { IsWaitingForAction = true, TaughtMission = MissionIDTypeEnum.Quest001Mission01 };
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [waiting, waiting, Waiting] }));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        game.Fire(new MissionCompleteSignal { MissionIdType = MissionIDTypeEnum.Quest001Mission02 });
        Assert.False(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));

        game.Get<QuestManager>().GetMissionByType(MissionIDTypeEnum.Quest001Mission01)!.IsCompleted = true;
        game.Fire(new MissionCompleteSignal { MissionIdType = MissionIDTypeEnum.Quest001Mission01 });
        game.Fire(new GoToNextStepSignal());
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));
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
    public void A_lesson_skips_an_upgrade_that_the_player_has_already_bought()
    {
        using var game = Teach(null, Waiting, new() { IsWaitingForAction = true, Teaches = UITypeEnum.UpgradesWindowUpgradeStorageButton });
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
}
