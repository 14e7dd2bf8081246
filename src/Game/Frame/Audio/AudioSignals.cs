namespace Quenvell.Game;

public sealed class AudioPlayerSignal
{
    public AudioClipTypeEnum AudioClipType;
}

/// <summary>Plays a sound at a place in the world, after a delay in milliseconds.</summary>
public sealed class PlayECSSoundSignal
{
    public AudioClipTypeEnum AudioClipType;

    public Vector3 Position;

    public int Delay;

    public Entity Entity;
}
