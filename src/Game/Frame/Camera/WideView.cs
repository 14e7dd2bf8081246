namespace Quenvell.Game;

/// <summary>Moves the camera back during events that change the whole surroundings, then returns it.</summary>
public sealed class WideView(CameraManager camera, GameECSViewsManager views, SignalBus signalBus)
{
    private const float DrawnBack = 1.6f, Seconds = 1.4f;

    private float? _near;

    /// <summary>Factor by which an object must grow to look as large as from the usual distance.</summary>
    public float Scale => camera.PresentDistance / (_near ?? camera.CameraDistance);

    public void Open()
    {
        _near ??= camera.CameraDistance;
        Zoom(_near.Value * DrawnBack);
    }

    /// <summary>Returns to the previous distance, unless the player has travelled to space, which has its own.</summary>
    public void Close()
    {
        if (_near is { } distance && !views.IsInSpace) Zoom(distance);
        _near = null;
    }

    private void Zoom(float distance) =>
        signalBus.Fire(new ZoomSignal { StartValue = camera.CameraDistance, EndValue = distance, Duration = Seconds, Ease = Ease.CubicOut });
}
