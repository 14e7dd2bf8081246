namespace Quenvell.Game;

/// <summary>Does what the steps of a lesson say.</summary>
internal sealed class TutorialSteps(
    TutorialsSO settings, TutorialActions actions, IEnumerable<ITutorialPlace> places, TutorialHold hold, TutorialCamera camera, TutorialAdapter world,
    PlayerStorageManager storage, GameECSViewsManager views, ConversationInput conversation, SignalBus signalBus, Waits waits,
    GameTime time)
{
    /// <summary>Whoever leaves the guide earlier can't know what he has said.</summary>
    private const double SecondsToHear = 2;

    private double _spokeAt;

    /// <summary>True if the step goes on by itself or waits for the world; else it has something to say or to highlight.</summary>
    public bool Begin(TutorialRun run)
    {
        var step = run.Step;
        signalBus.Fire(new UnlockFeatureSignal { FeatureType = step.FeatureToUnlock, IsUnlocked = true });
        hold.Run(step.TutorialStepCustomActionType);
        actions.Run(step);
        if (run.Lifetime.Ended || ShowPlace(run)) return true;
        if (step.IsWaitingForAction)
        {
            if (IsDoneAlready(step)) GoOn();
            return true;
        }

        if (step.IsSingleTutorialHintSpawn) GoOnAfter(() => signalBus.Fire(new OpenTutorialHintSignal { TutorialHintType = step.TutorialHintType }));
        else if (step.IsLabelSpawnStep) GoOnAfter(() => signalBus.Fire(LabelOf(step)));
        else if (step.WaitingTimeToNextStep > 0 && camera.IsAway) Look(run, step.WaitingTimeToNextStep);
        else if (step.WaitingTimeToNextStep > 0) Wait(run, step.WaitingTimeToNextStep);
        else if (step.IsCameraMovementStep) MoveCamera(run);
        else if (step.IsObjectToSpawnStep) world.TutorialReachPointStep(step.ReachPointType, step.ObjectSpawnPosition);
        else if (step.IsSingleParticleSpawn) world.TutorialHotSpotParticlesSpawn(step.TilePosition, step.SpawnAmount, step.WorldPosition, step.HotSpotRadius);
        else return false;
        return true;
    }

    /// <summary>The step's dialogue, or else what it highlights.</summary>
    public void Show(TutorialRun run)
    {
        var step = run.Step;
        if (step.DialogueType == DialogueTypeEnum.None)
        {
            Highlight(run);
            return;
        }

        if (step.BlockInput) hold.GiveInput(); // The speaker holds the player himself, and lets him go.
        var goesOn = !step.BlockInput && !run.HasOnlyWords;
        (run.HasSpoken, run.IsTalking, _spokeAt) = (true, !goesOn, time.Elapsed);
        signalBus.Fire(new DialogueSignal { DialogueType = step.DialogueType, BlockInput = step.BlockInput, IsSave = step.IsSave });
        if (goesOn && !Highlight(run)) GoOn();
    }

    /// <summary>Highlights the next element of the step; false if there is none.</summary>
    public bool Highlight(TutorialRun run)
    {
        if (!run.TakeElement()) return false;
        if (run.IsOffer) hold.GiveInput();
        else hold.TakeFlight(); // The button must work, though all around it rests.
        signalBus.Fire(HighlightOf(run, true));
        return true;
    }

    public void EndHighlight(TutorialRun run, bool isPressed)
    {
        signalBus.Fire(HighlightOf(run, false));
        if (isPressed) EndTalk(run); // He has heard enough of it.
        hold.GiveInput();
    }

    /// <summary>Nobody waits any more for what the world was to report.</summary>
    public void EndTask() => world.Clear();

    /// <summary>All that is left is something that the player has heard on his way.</summary>
    public bool IsHeard(TutorialRun run) => run.IsAtLastWords && time.Elapsed - _spokeAt >= SecondsToHear;

    /// <summary>Takes away what the step has on the screen.</summary>
    public void Abandon(TutorialRun run)
    {
        signalBus.Fire(new HighlightElementSignal());
        EndTalk(run);
    }

    /// <summary>What a lesson does at its end.</summary>
    public void Finish(TutorialCustomActionTypeEnum action)
    {
        if (action == TutorialCustomActionTypeEnum.HideJoystick) signalBus.Fire<JoystickHideSignal>();
        else if (action == TutorialCustomActionTypeEnum.ReloadCurrentLayer) signalBus.Fire(GameECSViewSignal.For(views.CurrentLayerType));
    }

    private static TutorialArrowDiegeticSignal LabelOf(TutorialStepSO step) => step.IsLabelEnabled
        ? new TutorialArrowDiegeticSignal { IsVisible = true, WorldPosition = step.LabelSpawnPosition, Label = step.LabelText }
        : new TutorialArrowDiegeticSignal();

    private static HighlightElementSignal HighlightOf(TutorialRun run, bool isHighlighted) => new()
    {
        UIElementToHighlight = run.Highlighted,
        IsHighlighted = isHighlighted,
        HighlightTime = run.Step.HighlightTime,
        CanBeSkipped = run.IsLastElement,
        CanWait = run.Tutorial.CanWait && run is { IsAtFirstElement: true, Step.HighlightTime: 0 },
        HighlightPosition = run.Step.HighlightPosition,
        PointHandVisibility = run.Step.PointHandVisibility,
    };

    /// <summary>Who flew through the singularity on his way has nothing left to unload.</summary>
    private bool IsDoneAlready(TutorialStepSO step) =>
        step.TutorialStepCustomActionType == TutorialStepCustomActionTypeEnum.FirstUnloadToInitialSingularity && storage.ParticlesInPlayerStorageCount == 0;

    private void EndTalk(TutorialRun run)
    {
        if (!run.HasSpoken || !conversation.IsTalking) return;
        signalBus.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation });
    }

    private void GoOnAfter(Action action)
    {
        action();
        GoOn();
    }

    private void GoOn() => signalBus.Fire<GoToNextStepSignal>();

    private void Wait(TutorialRun run, float seconds) => waits.Start(async () =>
    {
        await waits.Milliseconds(seconds * 1000, run.Lifetime);
        GoOn();
    });

    /// <summary>As long, unless the player has seen enough.</summary>
    private void Look(TutorialRun run, float seconds) => waits.Start(async () =>
    {
        var end = time.Elapsed + seconds;
        await waits.Until(() => time.Elapsed >= end || camera.IsCalledBack(), run.Lifetime);
        GoOn();
    });

    private bool ShowPlace(TutorialRun run)
    {
        if (places.FirstOrDefault(place => place.Type == run.Step.TutorialStepCustomActionType) is not { } shown) return false;
        if (shown.FindPlace() is not { } place)
        {
            GoOn();
            return true;
        }

        hold.TakeInput();
        Visit(run, place);
        signalBus.Fire(new TutorialPlaceSignal { WorldPosition = place });
        return true;
    }

    private void Visit(TutorialRun run, Vector3 place)
    {
        camera.Visit(place, run.Step);
        Wait(run, run.Step.CameraMovementTime);
    }

    private void MoveCamera(TutorialRun run)
    {
        var step = run.Step;
        hold.TakeInput();
        if (step.IsCameraMovingToTarget)
        {
            Visit(run, step.NextCameraPosition);
        }
        else if (step.IsCameraMovingFromTarget)
        {
            camera.Return(step);
            waits.Start(async () =>
            {
                await waits.Milliseconds((step.CameraMovementTime + settings.TimeToUnlockInputAfterCameraAnimation) * 1000, run.Lifetime);
                hold.GiveInput();
                camera.Release();
                GoOn();
            });
        }
    }
}
