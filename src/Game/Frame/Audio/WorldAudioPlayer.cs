/*
 * Creates a sound object from a template for each request and keeps it in a list with the layer in
 * which it was asked for. Requests pass through PlayLater, which waits out the delay, and then
 * Play. Tick compares the listed sounds with the current layer and destroys those that are done.
 */
namespace Quenvell.Game;

/// <summary>Plays sounds at places in the world. A sound ends with its clip or when the player changes the layer.</summary>
public sealed class WorldAudioPlayer(
    AudioManager audioManager, SignalBus signalBus, Lifetime lifetime, GameECSViewsManager views, Templates templates, Scenes scenes, Waits waits)
    : IInitializable, ITickable
{
    private const float Height = 180;

    // The camera is much higher in space, so sounds must carry further there.
    private const float SpaceHeight = 7000, SpaceMinDistanceFactor = 30, SpaceMaxDistanceFactor = 10;

    private readonly List<AudioECSContainer> _audioEcsContainers = [];

    public void Initialize() => signalBus.Subscribe<PlayECSSoundSignal>(OnSoundRequested, lifetime);

    public void Tick()
    {
        // Runs backwards, because removing an entry moves the later ones down.
        for (var i = _audioEcsContainers.Count - 1; i >= 0; i--)
        {
            var (sound, layer) = _audioEcsContainers[i];
            if (sound.AudioSource.IsPlaying && layer == views.CurrentLayerType) continue;
            _audioEcsContainers.RemoveAt(i);
            sound.Object.Destroy();
        }
    }

    private void OnSoundRequested(PlayECSSoundSignal signal)
    {
        var file = audioManager.GetAudioFile(signal.AudioClipType);
        waits.Start(() => PlayLater(file, signal.Position, signal.Delay));
    }

    private async Task PlayLater(AudioFileSO file, Vector3 position, int delay)
    {
        // Remembered before the wait, so that a sound whose layer has been left in the meantime is
        // dropped instead of played.
        var layer = views.CurrentLayerType;
        if (delay > 0) await waits.Milliseconds(delay, lifetime);
        if (layer == views.CurrentLayerType) Play(file, position, layer);
    }

    private void Play(AudioFileSO file, Vector3 position, LayerTypeEnum layer)
    {
        var sound = templates.Create<AudioECS>(audioManager.GetAudioECSPrefab, scenes.Root);
        var source = sound.AudioSource;
        if (layer == LayerTypeEnum.Space)
        {
            // These factors multiply the distances that the template has set, so both layers are
            // tuned from the same template.
            source.MinDistance *= SpaceMinDistanceFactor;
            source.MaxDistance *= SpaceMaxDistanceFactor;
        }

        // The height of the requested position is ignored: the sound keeps its place on the ground
        // but hangs at a height fixed by the layer.
        sound.Object.Jump(position with { Y = layer == LayerTypeEnum.Space ? SpaceHeight : Height });
        source.Clip = file.Clip;
        source.Volume = file.Volume;
        source.Play();
        // From here on Tick decides when the object is destroyed.
        _audioEcsContainers.Add(new AudioECSContainer(sound, layer));
    }

    private readonly record struct AudioECSContainer(AudioECS Sound, LayerTypeEnum Layer);
}
