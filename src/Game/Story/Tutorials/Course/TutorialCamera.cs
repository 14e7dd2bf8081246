namespace Quenvell.Game;

/// <summary>Shows a place to the player and brings the camera back from there.</summary>
public sealed class TutorialCamera(CameraModel model, CameraManager camera, PlayerActions actions, PlayerHolds holds, SignalBus signalBus)
{
    private const float SecondsToReturn = 0.5f;

    private Vector3? _start;
    private float _zoom;
    private Lifetime? _visit;
    private bool _hasLetGo;

    /// <summary>Whether the camera is away from the player.</summary>
    public bool IsAway => _visit is not null;

    /// <summary>Whether the player is flying somewhere.</summary>
    public bool IsPlayerOnWay => IsSteered || model.InvokeFlightGoal() is not null;

    private bool IsSteered => actions.GameMap.Move.IsActive || actions.GameMap.PrimaryContact.IsActive;

    /// <summary>
    /// Whether the player steers to fly on. This must be asked repeatedly during a visit, since controls that were held before it don't count until they are
    /// released.
    /// </summary>
    public bool IsCalledBack()
    {
        _hasLetGo |= !IsSteered;
        return _hasLetGo && IsSteered;
    }

    /// <summary>Moves the camera to a place. The pilot and the billboards stay where they are until the camera is back or released.</summary>
    public void Visit(Vector3 place, TutorialStepSO step)
    {
        _visit ??= holds.Take(this, PlayerHoldEnum.Camera | PlayerHoldEnum.Billboards);
        _hasLetGo = false;
        _start ??= model.InvokeCameraFollowPositionRequested();
        Move(place, step.CameraMovementTime, -step.ZoomValue, step.ZoomDuration);
    }

    /// <summary>Moves the camera back to where it was before the visit.</summary>
    public void Return(TutorialStepSO step)
    {
        if (_start is { } start) Move(start, step.CameraMovementTime, -_zoom, step.ZoomDuration);
        _start = null;
    }

    /// <summary>Lets the player use the camera again, from where it is now.</summary>
    public void Release()
    {
        _visit?.End();
        _start = null;
        _zoom = 0;
        _visit = null;
    }

    /// <summary>Ends a visit that no step has ended.</summary>
    public void Return()
    {
        if (_start is { } start) Move(start, SecondsToReturn, -_zoom, SecondsToReturn);
        Release();
    }

    private void Move(Vector3 place, float seconds, float zoom, float zoomSeconds)
    {
        model.InvokeSetCameraPosition(place, seconds);
        _zoom += zoom;
        var distance = camera.CameraDistance;
        signalBus.Fire(new ZoomSignal { StartValue = distance, EndValue = distance + zoom, Duration = zoomSeconds });
    }
}
