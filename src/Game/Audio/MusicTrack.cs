namespace Quenvell.Game;

/// <summary>A piece of music that comes and goes within a second, and goes on where it was left. One that comes and one that
/// goes are together as loud as one alone.</summary>
internal sealed class MusicTrack(PlayingSound sound, float volume)
{
    private const float FadeSeconds = 1;

    private float _presence;

    public void Tick(float seconds, bool isWanted)
    {
        if (isWanted) sound.Resume();
        else if (_presence == 0) sound.Pause();
        _presence = Math.Clamp(_presence + (isWanted ? seconds : -seconds) / FadeSeconds, 0, 1);
        sound.Volume = volume * (isWanted ? _presence : MathF.Sqrt(_presence * (2 - _presence)));
    }
}
