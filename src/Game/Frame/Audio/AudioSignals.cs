namespace Quenvell.Game;

/// <summary>Plays a sound.</summary>
public sealed class AudioPlayerSignal
{
    public AudioClipTypeEnum AudioClipType;
}

/// <summary>Plays a sound at a place in the world, some milliseconds from now.</summary>
public sealed class PlayECSSoundSignal
{
    public AudioClipTypeEnum AudioClipType;

    public Vector3 Position;

    public int Delay;

    public Entity Entity;
}
