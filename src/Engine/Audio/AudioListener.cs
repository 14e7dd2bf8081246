namespace Corvamere.Engine;

/// <summary>Hears the world from its object's place, with the object's x axis to the right of the screen. There should be one
/// at a time; of several the last one counts.</summary>
public sealed class AudioListener : SceneComponent
{
    private AudioMixer _mixer = null!;

    internal void Init(AudioMixer mixer) => _mixer = mixer;

    protected override void LateUpdated()
    {
        var pose = Object.WorldPose;
        _mixer.Listener = new ListenerPose(pose.Position, Vector3.Transform(Vector3.UnitX, pose.Rotation));
    }
}
