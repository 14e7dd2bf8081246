namespace Quenvell.UI;

/// <summary>
/// Button that opens the event, with the remaining time. It is visible only during the event, for players who have made themselves at home among the atoms,
/// and has a mark until the first press.
/// </summary>
public sealed class WatchAdsEventUIController : WidgetComponent<Button>
{
    /// <summary>The mission after which the event no longer comes together with much else that is new.</summary>
    private const MissionIDTypeEnum Opening = MissionIDTypeEnum.Quest006Mission02;

    [Content] private readonly RingGauge _timeLeft = null!;
    [Content] private readonly Widget _mark = null!;

    [Service] private readonly WatchAdsEventManager _manager = null!;
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _mark.Active = true;
        Widget.Clicked += () => _mark.Active = false;
        _signalBus.Subscribe<WatchedAllAdsEventSignal>(CheckIfCanShow, Object.Lifetime);
        _signalBus.Subscribe<MissionClaimSignal>(CheckIfCanShow, Object.Lifetime);
        _signalBus.Subscribe<RegisterTimeSignal>(signal => Check(signal.Id), Object.Lifetime);
        _signalBus.Subscribe<UpdateTimeSignal>(signal => Check(signal.Id), Object.Lifetime);
        CheckIfCanShow();
    }

    protected override void Updated() => _timeLeft.Value = _manager.PartLeft;

    private void Check(CompletedActionTypeEnum timer)
    {
        if (timer == CompletedActionTypeEnum.WatchAdsEventEnd) CheckIfCanShow();
    }

    private void CheckIfCanShow() => Object.Active = _manager.IsEventOpen && _quests.IsClaimed(Opening);
}
