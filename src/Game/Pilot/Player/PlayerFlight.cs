/*
 * Keeps a flag that starts as false, turns true when following a planet begins and false when the
 * joystick is cancelled.
 */
namespace Quenvell.Game;

/// <summary>Knows whether the player steers.</summary>
public sealed class PlayerFlight(CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public bool IsMoving { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<OnStartFollowPlanetSignal>(() => IsMoving = true, lifetime);
        camera.JoystickCancelled += () => IsMoving = false;
    }
}
