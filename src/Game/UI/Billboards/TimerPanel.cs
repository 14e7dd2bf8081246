namespace Quenvell.UI;

/// <summary>Shows the remaining time of a timer, and a button that finishes it at once for Skipits. Hidden while the timer doesn't run.</summary>
public sealed class TimerPanel : SceneComponent
{
    [Content] private readonly Widget _running = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Gauge _progress = null!;
    [Content] private readonly PriceButton _speedUpButton = null!;

    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private (string UID, CompletedActionTypeEnum Kind) _timer = ("", CompletedActionTypeEnum.None);
    private int _price;

    public bool IsRunning => _timers.HasTimer(_timer.UID, _timer.Kind);

    private double SecondsLeft => _timers.SecondsLeft(_timer.UID, _timer.Kind);

    /// <summary>Shows this timer from now on, whenever it runs.</summary>
    /// <param name="note">The result of the action, if the title doesn't say it.</param>
    public void Show(string uid, CompletedActionTypeEnum kind, string note = "")
    {
        _note.Text = note;
        _timer = (uid, kind);
        _speedUpButton.Widget.Purpose = _timer;
        _timeText.Show(uid, kind);
        _progress.Restart();
        Updated();
    }

    protected override void Created()
    {
        _running.Active = false;
        _speedUpButton.Clicked += SpeedUp;
    }

    protected override void Updated()
    {
        if (_running.Active != IsRunning) _progress.Restart();
        _running.Active = IsRunning;
        if (!IsRunning) return;
        _progress.Value = (float)_timers.RequestCurrentDurationRatio(_timer.UID, _timer.Kind);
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
        if (!IsRunning || !_wallet.TryPay(ResourceTypeEnum.Skipits, _price)) return;
        _signalBus.PlaySound(AudioClipTypeEnum.SpeedUp);
        _signalBus.Fire(new SpeedUpTimeSignal { Guid = _timer.UID, Id = _timer.Kind });
    }
}
