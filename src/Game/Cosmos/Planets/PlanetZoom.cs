namespace Quenvell.Game;

/// <summary>Moves the camera closer to the planet that the player is at.</summary>
public sealed class PlanetZoom(CameraManager camera, SignalBus signalBus)
{
    private const float Nearer = 160;
    private const float Seconds = 0.5f;

    private float _nearness;

    /// <summary>Called when a view of space appears, which sets its own distance.</summary>
    public void Reset() => _nearness = 0;

    public void ComeNear() => Zoom(Nearer);

    public void GoBack() => Zoom(0);

    private void Zoom(float nearness)
    {
        if (nearness == _nearness) return;
        var distance = camera.CameraDistance;
        signalBus.Fire(new ZoomSignal { StartValue = distance, EndValue = distance + _nearness - nearness, Duration = Seconds });
        _nearness = nearness;
    }
}
