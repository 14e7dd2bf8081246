namespace Quenvell.Game;

/// <summary>Knows whether the player steers, or flies to a place without steering.</summary>
public sealed class PlayerFlight(CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private bool _isSteering;
    private bool _isFlying;

    public bool IsMoving => _isSteering || _isFlying;

    public void Initialize()
    {
        signalBus.Subscribe<OnStartFollowPlanetSignal>(() => (_isSteering, _isFlying) = (true, false), lifetime);
        signalBus.Subscribe<CameraPositionFinishSignal>(Stop, lifetime);
        signalBus.Subscribe<SpaceActivateLayerSignal>(Stop, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(Stop, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(Stop, lifetime);
        camera.JoystickCancelled += () => _isSteering = false;
        camera.FlyPerformed += _ => _isFlying = true;
    }

    private void Stop() => _isFlying = false;
}
