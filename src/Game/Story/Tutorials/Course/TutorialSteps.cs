namespace Quenvell.Game;

/// <summary>Does what a step does without dialogue and highlights.</summary>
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

    public void EndTask() => world.Clear();

    private static TutorialArrowDiegeticSignal LabelOf(TutorialStepSO step) => step.IsLabelEnabled
        ? new TutorialArrowDiegeticSignal { IsVisible = true, WorldPosition = step.LabelSpawnPosition, Label = step.LabelText }
        : new TutorialArrowDiegeticSignal();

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
