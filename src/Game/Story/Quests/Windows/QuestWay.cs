namespace Quenvell.UI;

/// <summary>
/// Lets the tile of the quest button wear the sign of the player's next step. A press takes him there from wherever he is, or to the epoch that he can fill.
/// </summary>
public sealed class QuestWay : SceneComponent
{
    private const double SecondsBetweenLooks = 0.5;

    private GuidedWay _way = null!;
    private MissionGuide _guide = null!;
    private PlayerFreedom _freedom = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private QuestGoal _goal = null!;
    private (string? Sign, bool CanSetOut) _shown;
    private double _nextLook;
    private bool _leadsToEpochs;

    internal void Init(GuidedWay way, MissionGuide guide, PlayerFreedom freedom, SignalBus signalBus, GameTime time) =>
        (_way, _guide, _freedom, _signalBus, _time) = (way, guide, freedom, signalBus, time);

    protected override void Created()
    {
        _goal = Object.Get<QuestGoal>()!;
        _goal.SetOut += SetOut;
    }

    protected override void Updated()
    {
        if (_time.Elapsed >= _nextLook)
        {
            _nextLook = _time.Elapsed + SecondsBetweenLooks;
            _leadsToEpochs = _guide.FindNext() is { } next && _guide.WaitsInEpochs(next);
        }

        var sign = !((Widget)Object).Interactable ? null : _leadsToEpochs ? MissionSigns.For(MissionTypeEnum.GameProgress) : _way.IsThere ? null : _way.Goal?.Sign;
        var shown = (sign, sign is not null && _freedom.CanGo);
        if (shown == _shown) return;
        _shown = shown;
        _goal.ShowWay(_shown.Sign, _shown.CanSetOut);
    }

    private void SetOut()
    {
        if (_leadsToEpochs) _signalBus.Fire(new GameProgressSceneSignal { State = true });
        else _way.Ask();
    }
}
