namespace Quenvell.Game;

/// <summary>The camera draws back for what changes the world all around, and comes near again after it.</summary>
public sealed class WideView(CameraManager camera, GameECSViewsManager views, SignalBus signalBus)
{
    private const float DrawnBack = 1.6f, Seconds = 1.4f;

    private (LayerTypeEnum Layer, float Distance)? _near;

    /// <summary>So much larger something has to be to look as large as from nearby.</summary>
    public float Scale => camera.PresentDistance / (_near?.Distance ?? camera.CameraDistance);

    public void Open()
    {
        _near ??= (views.CurrentLayerType, camera.CameraDistance);
        Zoom(_near.Value.Distance * DrawnBack);
    }

    /// <summary>Another layer is seen from its own distance.</summary>
    public void Close()
    {
        if (_near is var (layer, distance) && layer == views.CurrentLayerType) Zoom(distance);
        _near = null;
    }

    private void Zoom(float distance) =>
        signalBus.Fire(new ZoomSignal { StartValue = camera.CameraDistance, EndValue = distance, Duration = Seconds, Ease = Ease.CubicOut });
}
