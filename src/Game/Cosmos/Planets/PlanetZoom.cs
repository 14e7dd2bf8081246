namespace Quenvell.Game;

/// <summary>Moves the camera closer to the planet that the player is at, and closer still to show a great celebration there.</summary>
public sealed class PlanetZoom(CameraManager camera, SystemSight sight, Celebrations celebrations, SignalBus signalBus, GameTime time)
{
    private const float Nearer = 160, AtCelebration = 330, AtSpectacle = 430;

    /// <summary>
    /// Up to this radius of a planet, the highest town fits into the picture of a great celebration. For each unit more, the camera stays farther away.
    /// </summary>
    private const float FittingRadius = 26.5f, ForEachUnit = 10.2f;

    private const float UsualSeconds = 0.5f, SecondsFromAfar = 1, SlowSeconds = 1.6f;

    /// <summary>Seconds until the planet stands still on the screen.</summary>
    private const float SecondsToSettle = 1;

    private float _nearness;
    private float _farther; // Additional distance of the camera in this solar system when no planet is near.
    private double _steadyFrom;

    private float Seconds => _farther > 0 ? SecondsFromAfar : UsualSeconds;

    /// <summary>Whether the camera still moves towards the planet, or shows a celebration there.</summary>
    public bool IsBusyAt(string planet) => time.Elapsed < _steadyFrom || celebrations.IsWorthSeeing(planet);

    /// <summary>Called when a view of space appears, which sets its own distance.</summary>
    public void Reset() => _nearness = 0;

    public void EnterSystem(string star) => _farther = sight.FindFarther(star);

    /// <summary>Called when a planet begins to take the player along.</summary>
    public void Settle() => _steadyFrom = Math.Max(_steadyFrom, time.Elapsed + SecondsToSettle);

    public void ComeTo(string planet, float radius)
    {
        var nearer = _farther + Nearer;
        if (celebrations.IsSpectacle(planet)) Zoom(_farther + AtSpectacle - ForEachUnit * Math.Max(0, radius - FittingRadius), SlowSeconds);
        else if (celebrations.IsWorthSeeing(planet)) Zoom(_farther + AtCelebration, SlowSeconds);
        else Zoom(nearer, _nearness > nearer ? SlowSeconds : Seconds);
    }

    public void GoBack() => Zoom(0, Seconds);

    private void Zoom(float nearness, float seconds)
    {
        if (nearness == _nearness) return;
        var distance = camera.CameraDistance;
        var ease = seconds > UsualSeconds ? Ease.CubicInOut : Ease.Linear;
        signalBus.Fire(new ZoomSignal { StartValue = distance, EndValue = distance + _nearness - nearness, Duration = seconds, Ease = ease });
        _steadyFrom = time.Elapsed + Math.Max(seconds, SecondsToSettle);
        _nearness = nearness;
    }
}
