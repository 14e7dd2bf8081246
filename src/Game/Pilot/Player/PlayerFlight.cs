namespace Quenvell.Game;

/// <summary>Knows whether the player steers.</summary>
public sealed class PlayerFlight(CameraModel camera, GameTime time, SignalBus signalBus, Lifetime lifetime) : IInitializable, ITickable
{
    private double _movedAt = double.NegativeInfinity;

    public bool IsMoving { get; private set; }

    public double SecondsAtRest => time.Elapsed - _movedAt;

    public void Initialize()
    {
        signalBus.Subscribe<OnStartFollowPlanetSignal>(() => IsMoving = true, lifetime);
        camera.JoystickCancelled += () => IsMoving = false;
    }

    public void Tick()
    {
        if (IsMoving) _movedAt = time.Elapsed;
    }
}
