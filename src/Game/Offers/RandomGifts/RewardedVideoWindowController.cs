namespace Quenvell.UI;

/// <summary>
/// Offers a small gift for a video from time to time. The panel slides in, waits for a press, and leaves after some seconds. It stays away from lessons, other
/// scenes and the design of a planet, and the wait for the next gift begins again after them.
/// </summary>
public sealed class RewardedVideoWindowController : WidgetComponent
{
    public const string Timer = "RewardedVideoCounter";
    private const CompletedActionTypeEnum TimerKind = CompletedActionTypeEnum.RandomRewardedVideoCounter;
    private const double SlidingTime = 0.35;

    private static readonly Vector3 HiddenWindowPosition = new(-300, 0, 0);

    [Content] private readonly Button _playAddButton = null!;
    [Content] private readonly ResourceIcon _singleReward = null!;
    [Content] private readonly Label _rewardQuantity = null!;
    [Content] private readonly Gauge _timeSlider = null!;
    [Content] private readonly TimerText _timerText = null!;

    [Service] private readonly RewardedVideoManager _manager = null!;
    [Service] private readonly RandomRewardedVideoRewardsSO _settings = null!;
    [Service] private readonly AdManager _ads = null!;
    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly FeatureScenes _otherScenes = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private float _secondsLeft;
    private bool _isInLesson;

    private bool IsPlayerBusy => _tutorials.IsTutorialStarted || _otherScenes.AreShown
        || _windows.GetWindow(WindowTypeEnum.PlanetConfigurationWindow) is { IsOpen: true };

    protected override void Created()
    {
        _playAddButton.Clicked += HideImmediately;
        _playAddButton.Get<AdButton>()!.Rewarded += _manager.Pay;
        _timerText.Show(() => _secondsLeft);
        HideImmediately();
        CountToNext();

        _otherScenes.Switching += ResetTimeData;
        Object.Lifetime.Ending += () => _otherScenes.Switching -= ResetTimeData;
        On<UpdateTimeSignal>(signal =>
        {
            if (signal.Id == TimerKind) Offer();
        });
        On<AdClosedSignal>(_ => CountToNext());
        On<AdLoadFailedSignal>(_ => CountToNext());
        On<ExpandAreaSignal>(_ => ResetTimeData());
        On<StarExplosionSignal>(_ => ResetTimeData());
        On<TutorialSignal>(_ => FollowLesson());
        On<StopTutorialSignal>(_ => FollowLesson());
        On<TutorialCompletionSignal>(_ =>
        {
            _isInLesson = false;
            ResetTimeData();
        });
        On<WindowSignal>(signal =>
        {
            if (signal is { WindowType: WindowTypeEnum.PlanetConfigurationWindow, State: false }) ResetTimeData();
        });
    }

    protected override void Updated()
    {
        if (_secondsLeft <= 0) return;
        _secondsLeft -= _time.Delta;
        _timeSlider.Value = _secondsLeft / (_settings.ReactionTime + 1);
        _timeSlider.Restart();
        if (_secondsLeft > 0) return;
        _playAddButton.CatchesPointer = false;
        _tweens.Move(Object, HiddenWindowPosition, SlidingTime).Eased(Ease.QuartIn).WhenDone(HideImmediately);
        CountToNext();
    }

    private void On<TSignal>(Action<TSignal> react) => _signalBus.Subscribe(react, Object.Lifetime);

    private void Offer()
    {
        var (resource, amount) = _manager.MakeOffer();
        if (!_ads.IsRewardedAdAvailable) CountToNext();
        else if (IsPlayerBusy) _waits.Start(CountWhenFree);
        else SlideIn(resource, amount);
    }

    private async Task CountWhenFree()
    {
        await _waits.Until(() => !IsPlayerBusy, Object.Lifetime);
        CountToNext();
    }

    private void SlideIn(ResourceTypeEnum resource, double amount)
    {
        _singleReward.Resource = resource;
        _rewardQuantity.Text = NumberUtils.ToShortScale(amount);
        _secondsLeft = _settings.ReactionTime + 1;
        _timeSlider.Value = 1;
        _tweens.Stop(Object);
        Object.Active = _playAddButton.CatchesPointer = true;
        _tweens.Move(Object, Vector3.Zero, SlidingTime).Eased(Ease.QuartOut);
    }

    private void HideImmediately()
    {
        _tweens.Stop(Object);
        _secondsLeft = 0;
        Object.Position = HiddenWindowPosition;
        Object.Active = false;
    }

    private void CountToNext()
    {
        if (!_timers.HasTimer(Timer, TimerKind)) _signalBus.Fire(new RegisterTimeSignal { UID = Timer, Id = TimerKind, Duration = _settings.WaitTime });
    }

    /// <summary>Features also ask for lessons that are done, and stop lessons that don't run. Only a beginning and an end count.</summary>
    private void FollowLesson()
    {
        if (_tutorials.IsTutorialStarted == _isInLesson) return;
        _isInLesson = !_isInLesson;
        ResetTimeData();
    }

    /// <summary>Takes the offer back and lets the player wait for the whole time again.</summary>
    private void ResetTimeData()
    {
        HideImmediately();
        if (_timers.HasTimer(Timer, TimerKind)) _signalBus.Fire(new RemoveTimeSignal { GUID = Timer, CompletedActionTypeID = TimerKind });
        CountToNext();
    }
}
