namespace Quenvell.Game;

/// <summary>Moves the camera to the places that a lesson is about, and back to the player. The player can end that at any time.</summary>
internal sealed class TutorialTour(
    TutorialsSO settings, IEnumerable<ITutorialPlace> places, TutorialHold hold, TutorialCamera camera, UnaskedShows shows, SignalBus signalBus, Waits waits,
    GameTime time)
{
    /// <summary>Seconds until a lesson comes again whose place the player had no time to see.</summary>
    private const double SecondsToArrive = 25;

    /// <summary>A player who has looked at a place for this time has seen it.</summary>
    private const double SecondsToNotice = 1;

    /// <summary>Seconds until the menus are visible again.</summary>
    private const float SecondsToShowMenus = 0.3f;

    private double _seenAt;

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
        Visit(run, place);
        signalBus.Fire(new TutorialPlaceSignal { WorldPosition = place });
        return true;
    }

    public void Move(TutorialRun run)
    {
        if (run.Step.IsCameraMovingFromTarget) Return(run);
        else if (run.Step.IsCameraMovingToTarget && !HasFlownOff(run)) Visit(run, run.Step.NextCameraPosition);
    }

    /// <summary>Waits for this time. If the camera is showing a place, the wait ends when the player calls it back.</summary>
    public void Rest(TutorialRun run, float seconds)
    {
        if (camera.IsAway) waits.Start(() => Look(run, seconds));
        else GoOnAfter(run, seconds);
    }

    private async Task Look(TutorialRun run, float seconds)
    {
        var end = time.Elapsed + seconds;
        await waits.Until(() => time.Elapsed >= end || !camera.IsAway, run.Lifetime);
        GoOn();
    }

    /// <summary>A player who has just set out isn't held back. The lesson comes again later.</summary>
    private bool HasFlownOff(TutorialRun run)
    {
        if (!camera.IsPlayerOnWay) return false;
        ComeAgain(run);
        return true;
    }

    private void ComeAgain(TutorialRun run) =>
        signalBus.Fire(new StopTutorialSignal { TutorialType = run.Type, Rest = SecondsToArrive, KeepsWindows = true });

    private void Visit(TutorialRun run, Vector3 place)
    {
        var isNew = !camera.IsAway;
        var visit = camera.Visit(place, run.Step);
        _seenAt = time.Elapsed + run.Step.CameraMovementTime + SecondsToNotice;
        if (isNew) shows.Begin(visit, () => Leave(run));
        GoOnAfter(run, run.Step.CameraMovementTime);
    }

    private void Leave(TutorialRun run)
    {
        if (time.Elapsed < _seenAt)
        {
            ComeAgain(run);
            return;
        }

        camera.Return();
        hold.GiveMenus();
    }

    private void Return(TutorialRun run)
    {
        if (!camera.IsAway)
        {
            GoOn();
            return;
        }

        camera.Return(run.Step);
        waits.Start(async () =>
        {
            var seconds = run.Step.CameraMovementTime + settings.TimeToUnlockInputAfterCameraAnimation;
            await waits.Milliseconds(Math.Max(0, seconds - SecondsToShowMenus) * 1000, run.Lifetime);
            hold.GiveMenus(); // As soon as the player sees a button, they can press it.
            await waits.Milliseconds(SecondsToShowMenus * 1000, run.Lifetime);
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
