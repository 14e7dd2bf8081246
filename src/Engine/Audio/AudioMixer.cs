namespace Corvamere.Engine;

/// <summary>Decides what is heard and how loud: who may sound together, what repeats, what is far away and what the player has
/// turned down. It runs on real time, so that sounds end well while the game stands still.</summary>
public sealed class AudioMixer(IAudioDevice device) : ITickStep
{
    /// <summary>Tails disturb nobody: a sound counts towards its group for so many seconds only.</summary>
    private const double CountedSeconds = 1;

    /// <summary>For what is muted or far away the music does not step back.</summary>
    private const float Audible = 0.01f;

    private readonly Dictionary<AudioClip, ClipHistory> _histories = [];
    private readonly List<PlayingSound> _playing = [];
    private readonly List<Request> _waiting = [];
    private readonly MusicStepBack _stepBack = new();
    private readonly SeededRandom _random = new(1);
    private double _now;

    /// <summary>The volume of the music.</summary>
    public AudioVolume AmbientVolume { get; } = new();

    /// <summary>The volume of everything else.</summary>
    public AudioVolume SFXVolume { get; } = new();

    public AudioListener Listener { get; set; }

    TickStage ITickStep.Stage => TickStage.End;

    /// <summary>Plays a clip once. Of many at the same time some come a moment later and some are left out.</summary>
    public void Play(AudioClip clip, float volume = 1, float pitch = 1)
    {
        if (History(clip).Reserve(_now) is not { } at) return;
        var request = new Request(at, clip, volume, pitch);
        if (at > _now) _waiting.Add(request);
        else Begin(request);
    }

    /// <summary>Starts a sound that its owner looks after: music, a hum, a voice. It always plays.</summary>
    /// <param name="take">Which of the clip's files; without it the clip chooses.</param>
    public PlayingSound Start(AudioClip clip, float volume = 1, float pitch = 1, AudioPlace? place = null, int? take = null)
    {
        var (next, freshness) = History(clip).Next(_now, _random);
        volume *= freshness;
        pitch *= (float)(1 + clip.Sway * _random.Between(-1, 1));
        var levels = Levels(clip, volume, pitch, place);
        var voice = clip.Files.Count == 0 ? SilentAudioDevice.Ended : device.Play(clip.Files[(take ?? next) % clip.Files.Count], clip.IsLoop, levels);
        var sound = new PlayingSound(clip, _now, voice, levels) { Volume = volume, Pitch = pitch, Place = place };
        _playing.Add(sound);
        if (levels.Volume > Audible) _stepBack.Add(clip, _now);
        return sound;
    }

    /// <summary>Moves everything on by one tick.</summary>
    public void Run()
    {
        _now += GameTime.TickSeconds;
        for (var i = 0; i < _waiting.Count; i++)
        {
            if (_waiting[i].At > _now) continue;
            Begin(_waiting[i]);
            _waiting.RemoveAt(i--);
        }

        _playing.RemoveAll(sound => sound.HasEnded);
        foreach (var sound in _playing)
        {
            var levels = Levels(sound.Clip, sound.Volume, sound.Pitch, sound.Place);
            sound.Change(IsDrownedOut(sound) ? levels with { Volume = 0 } : levels);
        }
    }

    private void Begin(Request request)
    {
        var group = request.Clip.Group;
        var together = 0;
        foreach (var sound in _playing)
        {
            if (sound.Clip.Group == group && _now - sound.StartedAt < Math.Min(sound.Clip.Seconds, CountedSeconds)) together++;
        }

        if (together < group.AtOnce) Start(request.Clip, request.Volume, request.Pitch);
    }

    private AudioLevels Levels(AudioClip clip, float volume, float pitch, AudioPlace? place)
    {
        volume *= clip.Group.IsMusic ? AmbientVolume.Ratio * _stepBack.Volume(_now) : SFXVolume.Ratio;
        return place is { } at
            ? new AudioLevels(volume * at.Volume(Listener), pitch, at.Pan(Listener))
            : new AudioLevels(volume, pitch);
    }

    /// <summary>Of the world's loops only the nearest of a group sound.</summary>
    private bool IsDrownedOut(PlayingSound sound)
    {
        if (sound.Place is not { } place || !sound.Clip.IsLoop) return false;
        var distance = place.Distance(Listener);
        var nearer = 0;
        foreach (var other in _playing)
        {
            if (other.Clip.IsLoop && other.Clip.Group == sound.Clip.Group && other.Place?.Distance(Listener) < distance) nearer++;
        }

        return nearer >= sound.Clip.Group.AtOnce;
    }

    private ClipHistory History(AudioClip clip) =>
        _histories.TryGetValue(clip, out var history) ? history : _histories[clip] = new ClipHistory(clip);

    private readonly record struct Request(double At, AudioClip Clip, float Volume, float Pitch);
}
