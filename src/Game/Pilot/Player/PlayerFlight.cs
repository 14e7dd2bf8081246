namespace Quenvell.Game;

/// <summary>Knows whether the player steers, or flies to a place without steering.</summary>
public sealed class PlayerFlight(CameraModel camera, GameTime time, SignalBus signalBus, Lifetime lifetime) : IInitializable, ITickable
{
    private bool _isSteering;
    private double _movedAt = double.NegativeInfinity;

    public bool IsMoving => _isSteering || camera.InvokeFlightGoal() is not null;

    public double SecondsAtRest => time.Elapsed - _movedAt;

    public void Initialize()
    {
        signalBus.Subscribe<OnStartFollowPlanetSignal>(() => _isSteering = true, lifetime);
        camera.JoystickCancelled += () => _isSteering = false;
    }

    public void Tick()
    {
        if (IsMoving) _movedAt = time.Elapsed;
    }
}
