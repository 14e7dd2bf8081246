namespace Quenvell.Game;

/// <summary>Shows a place to the player and brings the camera back from there.</summary>
public sealed class TutorialCamera(CameraModel model, CameraManager camera, SignalBus signalBus)
{
    private const float SecondsToReturn = 0.5f;

    private Vector3? _start;
    private float _zoom;
    private bool _isBlocked;

    /// <summary>The player and his billboards stay where they are while the camera travels, and until it is back or released.</summary>
    public void Visit(Vector3 place, TutorialStepSO step)
    {
        Block(true);
        _start ??= model.InvokeCameraFollowPositionRequested();
        Move(place, step.CameraMovementTime, -step.ZoomValue, step.ZoomDuration);
    }

    /// <summary>Back to where it was before the visit.</summary>
    public void Return(TutorialStepSO step)
    {
        if (_start is { } start) Move(start, step.CameraMovementTime, -_zoom, step.ZoomDuration);
        _start = null;
    }

    /// <summary>The player has the camera again, where it is.</summary>
    public void Release()
    {
        (_start, _zoom) = (null, 0);
        Block(false);
    }

    /// <summary>Ends a visit that nobody ends any more.</summary>
    public void Return()
    {
        if (_start is { } start) Move(start, SecondsToReturn, -_zoom, SecondsToReturn);
        Release();
    }

    private void Move(Vector3 place, float seconds, float zoom, float zoomSeconds)
    {
        model.InvokeSetCameraPosition(place, seconds, true);
        _zoom += zoom;
        var distance = camera.CameraDistance;
        signalBus.Fire(new ZoomSignal { StartValue = distance, EndValue = distance + zoom, Duration = zoomSeconds });
    }

    private void Block(bool isBlocked)
    {
        if (_isBlocked == isBlocked) return;
        _isBlocked = isBlocked;
        signalBus.Fire(new BlockCameraSignal { IsCameraBlocked = isBlocked });
        signalBus.Fire(new BillboardDiegeticsContainerActivateSignal { State = !isBlocked });
    }
}
