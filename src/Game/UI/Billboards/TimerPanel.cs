namespace Quenvell.UI;

/// <summary>How long something still takes, and a button that finishes it at once for Skipits. While no time runs there is nothing to see.</summary>
public sealed class TimerPanel : SceneComponent
{
    [Content] private readonly Widget _running = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Gauge _progress = null!;
    [Content] private readonly PriceButton _speedUpButton = null!;

    private TimeManager _timeManager = null!;
    private ResourcesMediator _resourcesMediator = null!;
    private SignalBus _signalBus = null!;
    private (string UID, CompletedActionTypeEnum Kind) _timer = ("", CompletedActionTypeEnum.None);
    private int _price;

    public bool IsRunning => SecondsLeft >= 0;

    private double SecondsLeft =>
        _timeManager.RequestTimestampEnd(_timer.UID, _timer.Kind) is >= 0 and var end ? Math.Max(0, end - _timeManager.GetDateTimeNowInSeconds) : -1;

    public void Init(TimeManager timeManager, ResourcesMediator resourcesMediator, SignalBus signalBus) =>
        (_timeManager, _resourcesMediator, _signalBus) = (timeManager, resourcesMediator, signalBus);

    /// <summary>Follows this timer from now on, whenever it runs.</summary>
    public void Show(string uid, CompletedActionTypeEnum kind)
    {
        _timer = (uid, kind);
        _timeText.Show(uid, kind);
        Updated();
    }

    protected override void Created()
    {
        _running.Active = false;
        _speedUpButton.Clicked += SpeedUp;
    }

    protected override void Updated()
    {
        if (!IsRunning)
        {
            _running.Active = false;
            return;
        }

        _running.Active = true;
        _progress.Value = (float)_timeManager.RequestCurrentDurationRatio(_timer.UID, _timer.Kind);
        ShowPrice(TimeUtils.CalculateSkipitsCost(SecondsLeft));
    }

    private void ShowPrice(int price)
    {
        if (price == _price) return;
        _price = price;
        _speedUpButton.Show(ResourceTypeEnum.Skipits, price);
    }

    private void SpeedUp()
    {
        if (!IsRunning || !_resourcesMediator.TryPay(ResourceTypeEnum.Skipits, _price)) return;
        _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.SpeedUp });
        _signalBus.Fire(new SpeedUpTimeSignal { Guid = _timer.UID, Id = _timer.Kind });
    }
}
