namespace Quenvell.UI;

/// <summary>
/// Lets the tile of the quest button wear the sign of the player's next step. A press takes him there from wherever he is, or to what he can do at once.
/// </summary>
public sealed class QuestWay : SceneComponent
{
    private const double SecondsBetweenLooks = 0.5;

    /// <summary>Who presses once more as he arrives still means the way.</summary>
    private const double SecondsToArrive = 1.5;

    private GuidedWay _way = null!;
    private NextWork _work = null!;
    private PlayerFreedom _freedom = null!;
    private CameraModel _camera = null!;
    private GameTime _time = null!;
    private QuestGoal _goal = null!;
    private (string? Sign, bool CanSetOut) _shown;
    private (string Note, string Sign, Action Begin)? _atHand;
    private double _nextLook;
    private double _flownAt = double.NegativeInfinity;

    internal void Init(GuidedWay way, NextWork work, PlayerFreedom freedom, CameraModel camera, GameTime time) =>
        (_way, _work, _freedom, _camera, _time) = (way, work, freedom, camera, time);

    protected override void Created()
    {
        _goal = Object.Get<QuestGoal>()!;
        _goal.SetOut += SetOut;
    }

    protected override void Updated()
    {
        if (_camera.InvokeFlightGoal() is not null) _flownAt = _time.Elapsed;
        if (_time.Elapsed >= _nextLook) (_nextLook, _atHand) = (_time.Elapsed + SecondsBetweenLooks, _work.FindAtHand());
        var sign = ((Widget)Object).Interactable && !_freedom.IsTaught ? _atHand?.Sign ?? FindWay() : null;
        var shown = (sign, sign is not null && _freedom.CanAsk);
        if (shown == _shown) return;
        _shown = shown;
        _goal.ShowWay(_shown.Sign, _shown.CanSetOut);
    }

    /// <summary>Who stands at the singularity may still travel from there.</summary>
    private string? FindWay() =>
        _way is { IsThere: true, Goal.Leave: null } && _time.Elapsed - _flownAt >= SecondsToArrive ? null : _way.Goal?.Sign;

    private void SetOut()
    {
        if (_atHand is var (_, _, begin)) begin();
        else _way.Ask();
    }
}
