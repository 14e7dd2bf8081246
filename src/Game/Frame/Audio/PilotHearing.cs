namespace Quenvell.Game;

/// <summary>Makes the pilot's place the point from which the player hears the world. Left and right are those of the screen.</summary>
public sealed class PilotHearing(AudioMixer mixer, CameraComponentData camera, Stage stage) : ITickable
{
    public void Tick() => mixer.Listener = new AudioListener(
        camera.CameraCenterPosition, Vector3.Transform(Vector3.UnitX, stage.Main?.Rotation ?? Quaternion.Identity));
}
