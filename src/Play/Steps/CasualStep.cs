namespace Quenvell.Play;

/// <summary>Lets a <see cref="CasualPlayer"/> play for some time.</summary>
internal sealed class CasualStep(double seconds) : IPlayStep
{
    private readonly CasualPlayer _player = new(1);
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play)
    {
        play.Steer(_left > 0 ? _player.Steer(play.View) : Vector2.Zero);
        return _left-- <= 0;
    }
}
