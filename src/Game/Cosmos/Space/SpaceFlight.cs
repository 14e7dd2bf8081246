namespace Quenvell.Game;

/// <summary>Has the player fly by himself to what he has clicked.</summary>
public sealed class SpaceFlight(CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize() =>
        signalBus.Subscribe<FlyToSignal>(signal => camera.InvokeFly(signal.Place - PlayerCharacterMovementSystem.FromCameraCenter), lifetime);
}
