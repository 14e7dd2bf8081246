namespace Quenvell.Game;

/// <summary>Does what the steps of a lesson ask for.</summary>
internal sealed class TutorialSteps(
    TutorialActions actions, TutorialTour tour, TutorialHold hold, TutorialAdapter world, PlayerStorageManager storage, SignalBus signalBus)
{
    /// <summary>Returns true if the step goes on by itself or waits for the world, and false if it has something to say or to highlight.</summary>
    public bool Begin(TutorialRun run)
    {
        var step = run.Step;
        signalBus.Fire(new UnlockFeatureSignal { FeatureType = step.FeatureToUnlock, IsUnlocked = true });
        hold.Run(step.TutorialStepCustomActionType);
        actions.Run(step);
        if (run.Lifetime.Ended || tour.ShowPlace(run)) return true;
        if (step.IsWaitingForAction)
        {
            if (IsDoneAlready(step)) GoOn();
            return true;
        }

        if (step.IsSingleTutorialHintSpawn) FireAndGoOn(new OpenTutorialHintSignal { TutorialHintType = step.TutorialHintType });
        else if (step.IsLabelSpawnStep) FireAndGoOn(LabelOf(step));
        else if (step.WaitingTimeToNextStep > 0) tour.Rest(run, step.WaitingTimeToNextStep);
        else if (step.IsCameraMovementStep) tour.Move(run);
        else if (step.IsObjectToSpawnStep) world.TutorialReachPointStep(step.ReachPointType, step.ObjectSpawnPosition);
        else if (step.IsSingleParticleSpawn) world.TutorialHotSpotParticlesSpawn(step.TilePosition, step.SpawnAmount, step.WorldPosition, step.HotSpotRadius);
        else return false;
        return true;
    }

    /// <summary>Starts the dialogue of the step, or highlights its elements if there is none.</summary>
    public void Show(TutorialRun run)
    {
        var step = run.Step;
        if (step.DialogueType == DialogueTypeEnum.None)
        {
            Highlight(run);
            return;
        }

        hold.GiveInput(); // The dialogue holds the player itself, and frees them.
        run.IsTalking = true;
        signalBus.Fire(new DialogueSignal { DialogueType = step.DialogueType, BlockInput = step.BlockInput, IsSave = step.IsSave });
    }

    /// <summary>Highlights the next element of the step. Returns false if there is none.</summary>
    public bool Highlight(TutorialRun run)
    {
        if (!run.TakeElement()) return false;
        hold.TakeFlight();
        signalBus.Fire(HighlightOf(run, isHighlighted: true));
        return true;
    }

    public void EndHighlight(TutorialRun run)
    {
        signalBus.Fire(HighlightOf(run, isHighlighted: false));
        hold.GiveInput();
    }

    /// <summary>Takes what the step shows off the screen.</summary>
    public void Abandon(TutorialRun run)
    {
        signalBus.Fire<HighlightElementSignal>();
        if (run.IsTalking) signalBus.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation });
    }

    private static TutorialArrowDiegeticSignal LabelOf(TutorialStepSO step) => step.IsLabelEnabled
        ? new TutorialArrowDiegeticSignal { IsVisible = true, WorldPosition = step.LabelSpawnPosition, Label = step.LabelText }
        : new TutorialArrowDiegeticSignal();

    private static HighlightElementSignal HighlightOf(TutorialRun run, bool isHighlighted) => new()
    {
        UIElementToHighlight = run.Highlighted,
        IsHighlighted = isHighlighted,
        HighlightTime = run.Step.HighlightTime,
        CanBeSkipped = run.IsLastElement && !run.Step.IsGift,
        HighlightPosition = run.Step.HighlightPosition,
        PointHandVisibility = run.Step.PointHandVisibility,
    };

    /// <summary>Whether there is nothing left to unload, since the player flew through the singularity on the way.</summary>
    private bool IsDoneAlready(TutorialStepSO step) =>
        step.TutorialStepCustomActionType == TutorialStepCustomActionTypeEnum.FirstUnloadToInitialSingularity && storage.ParticlesInPlayerStorageCount == 0;

    private void FireAndGoOn<TSignal>(TSignal signal) where TSignal : class
    {
        signalBus.Fire(signal);
        GoOn();
    }

    private void GoOn() => signalBus.Fire<GoToNextStepSignal>();
}
