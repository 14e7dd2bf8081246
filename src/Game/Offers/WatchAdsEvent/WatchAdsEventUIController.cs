namespace Quenvell.UI;

/// <summary>Button that opens the event, with the remaining time. It is visible only during the event, and has a mark until the first press.</summary>
public sealed class WatchAdsEventUIController : WidgetComponent<Button>
{
    [Content] private readonly Label _text = null!;
    [Content] private readonly Widget _mark = null!;

    [Service] private readonly WatchAdsEventManager _manager = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private int _shown;

    protected override void Created()
    {
        _mark.Active = true;
        Widget.Clicked += () => _mark.Active = false;
        _signalBus.Subscribe<WatchedAllAdsEventSignal>(CheckIfCanShow, Object.Lifetime);
        _signalBus.Subscribe<RegisterTimeSignal>(signal => Check(signal.Id), Object.Lifetime);
        _signalBus.Subscribe<UpdateTimeSignal>(signal => Check(signal.Id), Object.Lifetime);
        CheckIfCanShow();
    }

    protected override void Updated()
    {
        var left = (int)_manager.SecondsLeft;
        if (left == _shown) return;
        _shown = left;
        _text.Text = TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(left);
    }

    private void Check(CompletedActionTypeEnum timer)
    {
        if (timer == CompletedActionTypeEnum.WatchAdsEventEnd) CheckIfCanShow();
    }

    private void CheckIfCanShow() => Object.Active = _manager.IsEventOpen;
}
