/*
 * Turns signals into calls of the mixer, for sounds without a place in the world. A requested
 * sound plays at once or after its file's own delay. An experience burst instead starts a task
 * that polls the number of particles at each tick until its time is up. Both ways end in Play,
 * which picks the pitch.
 */
namespace Quenvell.Game;

/// <summary>Plays the sounds that features ask for, and those of the experience that flies through the interface.</summary>
public sealed class AudioPlayer(
    AudioManager audioManager, AudioMixer mixer, AudioLibrary library, SeededRandom random, SignalBus signalBus, Lifetime lifetime, GameTime time, Waits waits)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<AudioPlayerSignal>(OnSoundRequested, lifetime);
        signalBus.Subscribe<UIFXPlaySignal>(OnBurst, lifetime);
    }

    private void OnSoundRequested(AudioPlayerSignal signal)
    {
        var file = audioManager.GetAudioFile(signal.AudioClipType);
        if (file.Delay > 0) waits.Start(() => PlayLater(file));
        else Play(file);
    }

    private async Task PlayLater(AudioFileSO file)
    {
        await waits.Seconds(file.Delay, lifetime);
        Play(file);
    }

    private void Play(AudioFileSO file)
    {
        // The offset is drawn anew for each playing, so repeats of one clip differ in pitch.
        var offset = file.UsePitchVariance ? random.Between(file.PitchVarianceOffsetMin, file.PitchVarianceOffsetMax) : 0;
        mixer.Play(library.Get(file.Clip), file.Volume, file.Pitch + offset);
    }

    private void OnBurst(UIFXPlaySignal signal)
    {
        if (signal.Type == UIFXTypeEnum.ExperienceBurst) waits.Start(() => FollowBurst(signal.Particles, audioManager.GetAudioFX(signal.Type)));
    }

    /// <summary>Plays a start and an arrival sound whenever the number of flying particles has grown.</summary>
    private async Task FollowBurst(Func<int> particles, AudioFXSO fx)
    {
        // Particles that already fly at this moment stay silent.
        var count = particles();
        for (var left = fx.TimeOut; left > 0; left -= time.Delta)
        {
            await waits.NextTick(lifetime);
            var now = particles();
            // One pair of sounds per tick, however many particles are new: a step from 3 to 6
            // starts one.
            if (now > count) waits.Start(() => PlayParticle(fx));
            // Keeps the highest count so far. After 5 particles, a fall to 3 and a rise back to 5
            // makes no sound.
            count = Math.Max(count, now);
        }
    }

    private async Task PlayParticle(AudioFXSO fx)
    {
        Play(audioManager.GetAudioFile(AudioClipTypeEnum.XpParticleStart));
        await waits.Milliseconds(fx.DelayBetweenStartAndStop, lifetime);
        Play(audioManager.GetAudioFile(AudioClipTypeEnum.XpParticleFinish));
    }
}
