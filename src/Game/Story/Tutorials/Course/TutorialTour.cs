namespace Quenvell.Game;

/// <summary>Moves the camera to the places that a lesson is about, and back to the player, who is held meanwhile.</summary>
internal sealed class TutorialTour(
    TutorialsSO settings, IEnumerable<ITutorialPlace> places, TutorialHold hold, TutorialCamera camera, SignalBus signalBus, Waits waits)
{
    /// <summary>Returns false if no feature has a place for this step.</summary>
    public bool ShowPlace(TutorialRun run)
    {
        if (places.FirstOrDefault(place => place.Type == run.Step.TutorialStepCustomActionType) is not { } shown) return false;
        if (shown.FindPlace() is not { } place)
        {
            GoOn();
            return true;
        }

        Visit(run, place);
        signalBus.Fire(new TutorialPlaceSignal { WorldPosition = place });
        return true;
    }

    public void Move(TutorialRun run)
    {
        if (run.Step.IsCameraMovingFromTarget) Return(run);
        else if (run.Step.IsCameraMovingToTarget) Visit(run, run.Step.NextCameraPosition);
    }

    public void Rest(TutorialRun run, float seconds) => waits.Start(async () =>
    {
        await waits.Milliseconds(seconds * 1000, run.Lifetime);
        GoOn();
    });

    private void Visit(TutorialRun run, Vector3 place)
    {
        hold.TakeInput();
        camera.Visit(place, run.Step);
        Rest(run, run.Step.CameraMovementTime);
    }

    private void Return(TutorialRun run)
    {
        camera.Return(run.Step);
        waits.Start(async () =>
        {
            await waits.Milliseconds((run.Step.CameraMovementTime + settings.TimeToUnlockInputAfterCameraAnimation) * 1000, run.Lifetime);
            hold.GiveInput();
            camera.Release();
            GoOn();
        });
    }

    private void GoOn() => signalBus.Fire<GoToNextStepSignal>();
}
