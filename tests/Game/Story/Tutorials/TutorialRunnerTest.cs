/*
 * Checks how a lesson moves through its steps and when it may begin, hold the player or count as
 * done. Most tests define their lessons with Teach, start them with a TutorialSignal and then send
 * the signals that the interface would send: the end of a talk, a press on a lit part, or the wish
 * to go on. They observe the result in TutorialManager, in the block on the input and in the
 * signals they listen for. Listening has to begin before the signals that are to be counted.
 */
using static Quenvell.Data.TutorialTypeEnum;
using static Quenvell.Tests.TaughtLessons;

namespace Quenvell.Tests;

public sealed class TutorialRunnerTest
{
    [Fact]
    public void A_lesson_goes_on_when_what_it_waits_for_has_happened()
    {
        // Each step unlocks a different feature, so the last unlock signal tells which step the
        // lesson has reached.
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
        // The hint step doesn't wait, so the second step begins within the same signal, before any
        // time has passed.
        Assert.Equal([UITypeEnum.ShopButton, UITypeEnum.UpgradesButton], unlocked.Select(signal => signal.FeatureType));

        // 0.6 seconds exceed the 0.5 of the second step, so the third has begun.
        game.Play(0.6);
        Assert.Equal(UITypeEnum.ResourcesButton, unlocked[^1].FeatureType);
        // Time must not end the waiting step. If it did, the signal after it would leave the
        // dialogue step as well, and the last unlock would be the structures button.
        game.Play(5);
        game.Fire(new GoToNextStepSignal());
        Assert.Equal(UITypeEnum.QuestButton, unlocked[^1].FeatureType);
        // While the guide talks, nothing is lit yet.
        Assert.Empty(lit);

        // The end of the talk lights the first element. The completed press turns it off and
        // lights the second, which gives the three signals below.
        game.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation, BlockInput = true });
        game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight });
        Assert.Equal(
            [(UITypeEnum.StarCoreBuild, true), (UITypeEnum.StarCoreBuild, false), (UITypeEnum.StarCoreCounter, true)],
            lit.Select(signal => (signal.UIElementToHighlight, signal.IsHighlighted)));
        game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight });
        Assert.Equal(UITypeEnum.StructuresButton, unlocked[^1].FeatureType);
        // The last step has begun, but the lesson isn't done until that step ends too.
        Assert.False(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));
        game.Fire(new GoToNextStepSignal());
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(StockIntroductionTutorial));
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
        // This wish is dropped, not kept for later. The funnel lesson still follows, because the
        // running lesson names it as the next one.
        game.Fire(new TutorialSignal(FunnelTutorial));
        Assert.Equal(StockIntroductionTutorial, game.Get<TutorialManager>().CurrentTutorial);
        // The first signal ends the first lesson and the second ends the one that follows. The
        // other three arrive when nothing is running.
        for (var i = 0; i < 5; i++) game.Fire(new GoToNextStepSignal());
        game.Fire(new TutorialSignal(StockIntroductionTutorial));

        // Each lesson is reported once and in this order, so neither the late signals nor the
        // repeated wish started anything again.
        Assert.Equal([StockIntroductionTutorial, FunnelTutorial], done.Select(signal => signal.TutorialType));
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void The_player_is_held_from_the_first_word_to_the_press_on_what_it_is_about()
    {
        // One step both talks and points at a part, so the hold has to last from the talk into the
        // highlight.
        var talk = new TutorialStepSO { DialogueType = DialogueTypeEnum.TutorialWIPDialogue, UIElements = [UITypeEnum.StarCoreBuild] };
        using var game = Teach((StockIntroductionTutorial, new() { TutorialSteps = [talk, Waiting] }));
        game.Fire(new TutorialSignal(StockIntroductionTutorial));
        Assert.True(game.Get<GameInputModel>().IsBlocked);
        game.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation, BlockInput = true });
        Assert.True(game.Get<GameInputModel>().IsBlocked);
        game.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight });
        // The lesson goes on with a waiting step, but the player is free as soon as the press is
        // reported.
        Assert.False(game.Get<GameInputModel>().IsBlocked);
    }

    [Fact]
    public void A_lesson_waits_for_the_button_that_it_is_about()
    {
        using var game = Teach(
            (FunnelTutorial, new() { TutorialSteps = [new() { UIElements = [UITypeEnum.UpgradesButton], FeatureToUnlock = UITypeEnum.UpgradesButton }] }));
        game.Fire(new TutorialSignal(FunnelTutorial));
        // Without the UI scene the button doesn't exist, so the lesson is refused. The same
        // request succeeds once the scene is loaded.
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
        game.Load(SceneTypeEnum.UI);
        game.Fire(new TutorialSignal(FunnelTutorial));
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_player_with_a_bigger_storage_is_not_told_about_it()
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { FinishedTutorials = [WelcomeTutorial] }));
        game.Load(SceneTypeEnum.UI);
        game.Pay(ResourceTypeEnum.Quark, 1000);
        // Buying the storage first makes the part of the lesson about it needless.
        game.Do(() => game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.StorageCapacity));
        var told = game.Listen<DialogueSignal>();
        game.Fire(new TutorialSignal(GluonFieldUnloadTutorial));
        // Each talk is clicked away until the lesson is done, so a second dialogue would also be
        // heard and break the check for a single one.
        game.PlayUntil(() =>
        {
            if (game.Get<ConversationInput>().IsTalking) game.Click(new Vector2(20, 20));
            return game.Get<TutorialManager>().IsTutorialDone(GluonFieldUnloadTutorial);
        });
        Assert.Equal(DialogueTypeEnum.GluonFieldUnloadTutorialDialogue, Assert.Single(told).DialogueType);
    }

    [Fact]
    public void A_mission_done_without_its_lesson_completes_the_lesson_and_unlocks_its_feature()
    {
        // No TutorialSignal is sent in this test: the lesson is tied to the mission by
        // TaughtMission alone.
        using var game = Teach((FunnelTutorial, new()
        {
            TaughtMission = MissionIDTypeEnum.Quest001Mission02,
            TutorialSteps = [new() { IsWaitingForAction = true, FeatureToUnlock = UITypeEnum.ShopButton }],
        }));
        game.Get<QuestManager>().GetMissionByType(MissionIDTypeEnum.Quest001Mission02)!.IsCompleted = true;
        game.Fire(new MissionCompleteSignal { MissionIdType = MissionIDTypeEnum.Quest001Mission02 });
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(FunnelTutorial));
        // The step was never shown, yet its unlock must still happen, or the player would be left
        // without the button.
        Assert.True(game.Get<LockedFeaturesManager>().CheckIfFeatureIsUnlocked(UITypeEnum.ShopButton));
    }
}
