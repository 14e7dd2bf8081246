namespace Quenvell.Game;

/// <summary>Does what the steps of a lesson do without a word.</summary>
internal sealed class TutorialSteps(
    TutorialActions actions, TutorialTour tour, TutorialHold hold, TutorialAdapter world, PlayerStorageManager storage, SignalBus signalBus)
{
    /// <summary>True if the step goes on by itself or waits for the world; else it has something to say or to highlight.</summary>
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

    /// <summary>Nobody waits any more for what the world was to report.</summary>
    public void EndTask() => world.Clear();

    private static TutorialArrowDiegeticSignal LabelOf(TutorialStepSO step) => step.IsLabelEnabled
        ? new TutorialArrowDiegeticSignal { IsVisible = true, WorldPosition = step.LabelSpawnPosition, Label = step.LabelText }
        : new TutorialArrowDiegeticSignal();

    /// <summary>Who flew through the singularity on his way has nothing left to unload.</summary>
    private bool IsDoneAlready(TutorialStepSO step) =>
        step.TutorialStepCustomActionType == TutorialStepCustomActionTypeEnum.FirstUnloadToInitialSingularity && storage.ParticlesInPlayerStorageCount == 0;

    private void FireAndGoOn<TSignal>(TSignal signal) where TSignal : class
    {
        signalBus.Fire(signal);
        GoOn();
    }

    private void GoOn() => signalBus.Fire<GoToNextStepSignal>();
}
