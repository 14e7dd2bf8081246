namespace Quenvell.Game;

/// <summary>Has the player fly by himself to where a sign leads.</summary>
public sealed class SpaceFlight(CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize() =>
        signalBus.Subscribe<FlyToSignal>(signal => camera.InvokeFly(signal.Place - PlayerCharacterMovementSystem.FromCameraCenter), lifetime);
}
