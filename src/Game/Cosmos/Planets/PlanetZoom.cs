namespace Quenvell.Game;

/// <summary>Moves the camera closer to the planet that the player is at.</summary>
public sealed class PlanetZoom(CameraManager camera, SignalBus signalBus, GameTime time)
{
    private const float Nearer = 160;
    private const float Seconds = 0.5f;

    /// <summary>Seconds until the planet stands still on the screen.</summary>
    private const float SecondsToSettle = 1;

    private float _nearness;
    private double _steadyFrom;

    /// <summary>Whether the camera still moves towards the planet.</summary>
    public bool IsBusy => time.Elapsed < _steadyFrom;

    /// <summary>Called when a view of space appears, which sets its own distance.</summary>
    public void Reset() => _nearness = 0;

    /// <summary>Called when a planet begins to take the player along.</summary>
    public void Settle() => _steadyFrom = Math.Max(_steadyFrom, time.Elapsed + SecondsToSettle);

    public void ComeNear() => Zoom(Nearer);

    public void GoBack() => Zoom(0);

    private void Zoom(float nearness)
    {
        if (nearness == _nearness) return;
        var distance = camera.CameraDistance;
        signalBus.Fire(new ZoomSignal { StartValue = distance, EndValue = distance + _nearness - nearness, Duration = Seconds });
        Settle();
        _nearness = nearness;
    }
}
