namespace Quenvell.Play;

/// <summary>
/// Lets a <see cref="CasualPlayer"/> play for some time, who does what lessons ask for. After a defeat the player returns without the load.
/// </summary>
internal sealed class CasualStep(double seconds) : IPlayStep
{
    private const string Return = "RespawnPlayerButton";
    private const double SecondsForLesson = 90;

    private readonly CasualPlayer _player = new(1);
    private int _left = (int)(seconds * GameTime.TicksPerSecond);
    private IPlayStep? _errand;

    public bool IsDone(Playthrough play)
    {
        _errand ??= FindErrand(play.View);
        if (_errand?.IsDone(play) ?? false) _errand = null;
        if (_errand is null) play.Steer(_player.Steer(play.View));
        if (_left-- > 0) return false;
        play.Steer(Vector2.Zero);
        return true;
    }

    private static IPlayStep? FindErrand(PlayView view)
    {
        if (view.Get<TutorialManager>().IsTutorialStarted) return new LearnStep(SecondsForLesson, mayLeave: true);
        return !view.Get<PlayerManager>().IsPlayerAlive && view.FindPressable(Return) is not null ? new PressStep(Return) : null;
    }
}
