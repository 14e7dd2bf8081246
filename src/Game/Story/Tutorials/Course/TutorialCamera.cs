namespace Quenvell.Game;

/// <summary>Shows a place to the player and brings the camera back from there.</summary>
public sealed class TutorialCamera(CameraModel model, CameraManager camera, PlayerHolds holds, SignalBus signalBus)
{
    private const float SecondsToReturn = 0.5f;

    private Vector3? _start;
    private float _zoom;
    private Lifetime? _visit;

    /// <summary>
    /// Moves the camera to a place. The pilot and the billboards stay where they are until the camera is back or released, which ends the returned lifetime.
    /// </summary>
    public Lifetime Visit(Vector3 place, TutorialStepSO step)
    {
        _visit ??= holds.Take(this, PlayerHoldEnum.Camera | PlayerHoldEnum.Billboards | PlayerHoldEnum.Joystick);
        _start ??= model.InvokeCameraFollowPositionRequested();
        model.InvokeSetCameraPosition(place, step.CameraMovementTime);
        Zoom(-step.ZoomValue, step.ZoomDuration);
        return _visit;
    }

    /// <summary>Moves the camera back to where it was before the visit.</summary>
    public void Return(TutorialStepSO step)
    {
        if (_start is { } start) model.InvokeSetCameraPosition(start, step.CameraMovementTime);
        Zoom(-_zoom, step.ZoomDuration);
    }

    /// <summary>Lets the player use the camera again, from where it is now.</summary>
    public void Release()
    {
        _start = null;
        _zoom = 0;
        var visit = _visit;
        _visit = null;
        visit?.End();
    }

    /// <summary>Ends a visit early. The player can fly on at once.</summary>
    public void Return()
    {
        if (_start is { } start)
        {
            model.InvokeSetCameraPosition(start, 0);
            Zoom(-_zoom, SecondsToReturn);
        }

        Release();
    }

    private void Zoom(float farther, float seconds)
    {
        _zoom += farther;
        var distance = camera.CameraDistance;
        signalBus.Fire(new ZoomSignal { StartValue = distance, EndValue = distance + farther, Duration = seconds });
    }
}
