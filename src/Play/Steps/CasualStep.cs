namespace Quenvell.Play;

/// <summary>Lets a <see cref="CasualPlayer"/> play for some time. After a defeat the player returns without the load.</summary>
internal sealed class CasualStep(double seconds) : IPlayStep
{
    private const string Return = "RespawnPlayerButton";

    private readonly CasualPlayer _player = new(1);
    private int _left = (int)(seconds * GameTime.TicksPerSecond);
    private PressStep? _return;

    public bool IsDone(Playthrough play)
    {
        if (_return is null && !play.View.Get<PlayerManager>().IsPlayerAlive && play.View.FindPressable(Return) is not null) _return = new PressStep(Return);
        if (_return?.IsDone(play) ?? false) _return = null;
        play.Steer(_left > 0 && _return is null ? _player.Steer(play.View) : Vector2.Zero);
        return _left-- <= 0;
    }
}
