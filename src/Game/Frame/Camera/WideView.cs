namespace Quenvell.Game;

/// <summary>Moves the camera back during events that change the whole surroundings, then returns it.</summary>
public sealed class WideView(CameraManager camera, GameECSViewsManager views, SignalBus signalBus)
{
    private const float DrawnBack = 1.6f, Seconds = 1.4f;

    private (LayerTypeEnum Layer, float Distance)? _near;

    /// <summary>Factor by which an object must grow to look as large as from the usual distance.</summary>
    public float Scale => camera.PresentDistance / (_near?.Distance ?? camera.CameraDistance);

    public void Open()
    {
        _near ??= (views.CurrentLayerType, camera.CameraDistance);
        Zoom(_near.Value.Distance * DrawnBack);
    }

    /// <summary>Returns to the previous distance, unless the player has changed the layer, which sets its own.</summary>
    public void Close()
    {
        if (_near is var (layer, distance) && layer == views.CurrentLayerType) Zoom(distance);
        _near = null;
    }

    private void Zoom(float distance) =>
        signalBus.Fire(new ZoomSignal { StartValue = camera.CameraDistance, EndValue = distance, Duration = Seconds, Ease = Ease.CubicOut });
}
