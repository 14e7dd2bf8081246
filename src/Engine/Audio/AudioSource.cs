namespace Corvamere.Engine;

/// <summary>Plays one clip at a time for its object, such as a hum or a voice.</summary>
public sealed class AudioSource : SceneComponent
{
    [Service] private readonly AudioMixer _mixer = null!;
    [Service] private readonly AudioLibrary _library = null!;

    private PlayingSound? _sound;

    /// <summary>The name of a clip in the library.</summary>
    public string Clip { get; set; } = "";

    public float Volume
    {
        get;
        set
        {
            field = value;
            _sound?.Volume = value;
        }
    } = 1;

    public float Pitch { get; set; } = 1;

    /// <summary>Whether the sound comes from the object's place. Otherwise the sound is equally loud everywhere.</summary>
    public bool IsInWorld { get; set; }

    /// <summary>Distance up to which the sound has its full volume.</summary>
    public float MinDistance { get; set; } = 35;

    /// <summary>Distance from which the sound is silent.</summary>
    public float MaxDistance { get; set; } = 210;

    public bool IsPlaying => _sound is { IsPlaying: true };

    private AudioPlace? Place => IsInWorld ? new AudioPlace(Object.WorldPosition, MinDistance, MaxDistance) : null;

    /// <summary>Starts the clip and ends what the source played before.</summary>
    /// <param name="take">Index of the file to play. By default the clip chooses.</param>
    public void Play(int? take = null)
    {
        Stop();
        _sound = _mixer.Start(_library.Get(Clip), Volume, Pitch, Place, take);
    }

    public void Stop()
    {
        _sound?.Stop();
        _sound = null;
    }

    protected override void LateUpdated()
    {
        if (IsInWorld && _sound is not null) _sound.Place = Place;
    }

    protected override void Disabled() => Stop();
}
