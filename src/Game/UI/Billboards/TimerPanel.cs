namespace Quenvell.UI;

/// <summary>Shows the remaining time of a timer, and a button that finishes it at once for Skipits. Hidden while the timer doesn't run.</summary>
public sealed class TimerPanel : SceneComponent
{
    /// <summary>
    /// Seconds for which the button is locked after it appears and after each payment. A player who presses twice doesn't want to pay for the next stage.
    /// </summary>
    private const double SecondsToNotice = 2.5;

    [Content] private readonly Widget _running = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Gauge _progress = null!;
    [Content] private readonly PriceButton _speedUpButton = null!;

    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private (string UID, CompletedActionTypeEnum Kind) _timer = ("", CompletedActionTypeEnum.None);
    private int _price;
    private double? _begunAt;
    private double _lockedAt = double.NegativeInfinity;

    /// <summary>The text on the button that ends the timer.</summary>
    public string EndText { set => _speedUpButton.Object.Find<Label>("Text").Text = value; }

    /// <summary>Whether the player can pay to end the timer.</summary>
    public bool OffersEnd { get; set; } = true;

    public bool IsRunning => _timers.HasTimer(_timer.UID, _timer.Kind);

    private double SecondsLeft => _timers.SecondsLeft(_timer.UID, _timer.Kind);

    /// <summary>Shows this timer from now on, whenever it runs.</summary>
    /// <param name="note">The result of the action, if the title doesn't say it.</param>
    public void Show(string uid, CompletedActionTypeEnum kind, string note = "")
    {
        _note.Text = note;
        _timer = (uid, kind);
        _timeText.Show(uid, kind);
        _begunAt = double.NegativeInfinity;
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
        if (!IsRunning)
        {
            _running.Active = false;
            _begunAt = null;
            return;
        }

        _running.Active = true;
        if (_begunAt is null) _progress.Restart();
        _begunAt ??= _time.Elapsed;
        _speedUpButton.Object.Active = OffersEnd;
        if (!OffersEnd) _lockedAt = _time.Elapsed;
        // In the last second there is nothing left to pay for.
        var rests = SecondsLeft == 0 || _time.Elapsed - Math.Max(_begunAt.Value, _lockedAt) < SecondsToNotice;
        if (_speedUpButton.IsLocked != rests) _speedUpButton.IsLocked = rests;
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
        _lockedAt = _time.Elapsed;
        _signalBus.PlaySound(AudioClipTypeEnum.SpeedUp);
        _signalBus.Fire(new SpeedUpTimeSignal { Guid = _timer.UID, Id = _timer.Kind });
    }
}
