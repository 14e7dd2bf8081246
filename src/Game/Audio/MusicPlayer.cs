/*
 * Signals only choose what should be heard, and Tick carries it out. The intro signal starts its
 * piece at once and clears the current file, so that layer tracks fade out beneath it. A later
 * layer signal sets the file again, which makes Tick fade the intro first and bring in the layer's
 * track after that.
 */
namespace Quenvell.Game;

/// <summary>Plays the music behind the game: the intro's piece, then that of the layer on which the player is.</summary>
public sealed class MusicPlayer(AudioManager audioManager, AudioMixer mixer, AudioLibrary library, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : IInitializable, ITickable
{
    private const float FadeOutSeconds = 4;

    /// <summary>
    /// Tracks are kept after their layer is left, so a return resumes the piece instead of starting
    /// a second sound.
    /// </summary>
    private readonly Dictionary<AudioFileSO, MusicTrack> _tracks = [];
    private AudioFileSO? _currentAudioFilePlaying;
    private PlayingSound? _intro;
    private float _musicVolumeBeforeFade;
    private float _musicFadeOutTime;

    public void Initialize()
    {
        signalBus.Subscribe<AudioBackgroundIntroSignal>(PlayIntro, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(OnLayerChanged, lifetime);
    }

    public void Tick()
    {
        if (_currentAudioFilePlaying is { } current)
        {
            // A new track starts silent in the tick after the intro has ended; MusicTrack raises
            // its volume.
            if (_intro is not null) FadeOut(_intro);
            else if (!_tracks.ContainsKey(current)) _tracks[current] = new MusicTrack(Start(current, 0), current.Volume);
        }

        // Unwanted tracks need their ticks as well, because they fade out and pause in them.
        foreach (var (file, track) in _tracks) track.Tick(time.Delta, isWanted: file == _currentAudioFilePlaying && _intro is null);
    }

    private void PlayIntro()
    {
        var file = audioManager.GetAudioFile(AudioClipTypeEnum.IntroBackground);
        _intro?.Stop();
        _intro = Start(file, file.Volume);
        (_currentAudioFilePlaying, _musicVolumeBeforeFade, _musicFadeOutTime) = (null, file.Volume, 0);
    }

    private void OnLayerChanged(ChangeLayerSignal signal) => _currentAudioFilePlaying = audioManager.GetAudioFile(signal.CurrentLayerType switch
    {
        LayerTypeEnum.Atom => AudioClipTypeEnum.AtomBackground,
        LayerTypeEnum.Space => AudioClipTypeEnum.SpaceBackground,
        _ => AudioClipTypeEnum.QGPBackground,
    });

    private void FadeOut(PlayingSound intro)
    {
        _musicFadeOutTime += time.Delta;
        // At volume 0.5, one second gives 0.5 * (1 - 1/4) = 0.375. The clamp keeps the last step,
        // beyond four seconds, from going negative.
        intro.Volume = _musicVolumeBeforeFade * Math.Clamp(1 - _musicFadeOutTime / FadeOutSeconds, 0, 1);
        if (_musicFadeOutTime <= FadeOutSeconds) return;
        intro.Stop();
        _intro = null;
    }

    private PlayingSound Start(AudioFileSO file, float volume) => mixer.Start(library.Get(file.Clip), volume, file.Pitch);
}
