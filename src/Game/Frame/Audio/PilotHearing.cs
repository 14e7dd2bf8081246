namespace Quenvell.Game;

/// <summary>Lets the player hear the world from the pilot's place, with the left and right of the screen.</summary>
public sealed class PilotHearing(AudioMixer mixer, CameraComponentData camera, Stage stage) : ITickable
{
    public void Tick() => mixer.Listener = new AudioListener(
        camera.CameraCenterPosition, Vector3.Transform(Vector3.UnitX, stage.Main?.Rotation ?? Quaternion.Identity));
}
