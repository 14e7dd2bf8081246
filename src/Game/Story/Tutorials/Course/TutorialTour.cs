namespace Quenvell.Game;

/// <summary>Moves the camera to the places that a lesson is about, and back to the player.</summary>
internal sealed class TutorialTour(
    TutorialsSO settings, IEnumerable<ITutorialPlace> places, TutorialHold hold, TutorialCamera camera, SignalBus signalBus, Waits waits, GameTime time)
{
    /// <summary>Seconds until a lesson comes again whose place the player had no time to see.</summary>
    private const double SecondsToArrive = 25;

    /// <summary>For this time a press doesn't end the look at a place, since the player may have pressed before they saw it.</summary>
    private const double SecondsToNotice = 1;

    /// <summary>Seconds until the menus are visible again.</summary>
    private const float SecondsToShowMenus = 0.3f;

    /// <summary>Returns false if no feature has a place for this step.</summary>
    public bool ShowPlace(TutorialRun run)
    {
        if (places.FirstOrDefault(place => place.Type == run.Step.TutorialStepCustomActionType) is not { } shown) return false;
        if (shown.FindPlace() is not { } place)
        {
            GoOn();
            return true;
        }

        if (HasFlownOff(run)) return true;
        hold.TakeInput();
        Visit(run, place);
        signalBus.Fire(new TutorialPlaceSignal { WorldPosition = place });
        return true;
    }

    public void Move(TutorialRun run)
    {
        if (run.Step.IsCameraMovingToTarget && HasFlownOff(run)) return;
        hold.TakeInput();
        if (run.Step.IsCameraMovingToTarget) Visit(run, run.Step.NextCameraPosition);
        else if (run.Step.IsCameraMovingFromTarget) Return(run);
    }

    /// <summary>Waits for this time. If the camera is showing a place, the player can end the wait by steering.</summary>
    public void Rest(TutorialRun run, float seconds)
    {
        if (camera.IsAway) waits.Start(() => Look(run, seconds));
        else GoOnAfter(run, seconds);
    }

    private async Task Look(TutorialRun run, float seconds)
    {
        var begin = time.Elapsed;
        await waits.Until(() => time.Elapsed >= begin + seconds || (camera.IsCalledBack() && time.Elapsed >= begin + SecondsToNotice), run.Lifetime);
        GoOn();
    }

    /// <summary>A player who has just set out isn't held back. The lesson comes again later.</summary>
    private bool HasFlownOff(TutorialRun run)
    {
        if (!camera.IsPlayerOnWay) return false;
        signalBus.Fire(new StopTutorialSignal { TutorialType = run.Type, Rest = SecondsToArrive });
        return true;
    }

    private void Visit(TutorialRun run, Vector3 place)
    {
        camera.Visit(place, run.Step);
        GoOnAfter(run, run.Step.CameraMovementTime);
    }

    private void Return(TutorialRun run)
    {
        camera.Return(run.Step);
        waits.Start(async () =>
        {
            var seconds = run.Step.CameraMovementTime + settings.TimeToUnlockInputAfterCameraAnimation;
            await waits.Milliseconds(Math.Max(0, seconds - SecondsToShowMenus) * 1000, run.Lifetime);
            hold.GiveMenus(); // As soon as the player sees a button, they can press it.
            await waits.Milliseconds(SecondsToShowMenus * 1000, run.Lifetime);
            hold.GiveInput();
            camera.Release();
            GoOn();
        });
    }

    private void GoOnAfter(TutorialRun run, float seconds) => waits.Start(async () =>
    {
        await waits.Milliseconds(seconds * 1000, run.Lifetime);
        GoOn();
    });

    private void GoOn() => signalBus.Fire<GoToNextStepSignal>();
}
