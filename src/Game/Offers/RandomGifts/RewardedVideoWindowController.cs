namespace Quenvell.UI;

/// <summary>
/// A small gift for a video: it slides in now and then, waits a few seconds and leaves again. It comes neither into a lesson nor into
/// another scene, nor soon after them, nor before the gravitons: until then it would be worth more than all that the player can gather.
/// </summary>
public sealed class RewardedVideoWindowController : SceneComponent
{
    public const string Timer = "RewardedVideoCounter";
    private const CompletedActionTypeEnum TimerKind = CompletedActionTypeEnum.RandomRewardedVideoCounter;
    private const double SlidingTime = 0.35;

    /// <summary>After a lesson and the like.</summary>
    private const double SecondsOfPeace = 30;

    private static readonly Vector3 HiddenWindowPosition = new(-300, 0, 0);

    [Content] private readonly Button _playAddButton = null!;
    [Content] private readonly ResourceIcon _singleReward = null!;
    [Content] private readonly Label _rewardQuantity = null!;
    [Content] private readonly Gauge _timeSlider = null!;
    [Content] private readonly TimerText _timerText = null!;

    private RewardedVideoManager _manager = null!;
    private RandomRewardedVideoRewardsSO _settings = null!;
    private AdManager _adManager = null!;
    private TimeManager _timeManager = null!;
    private TutorialManager _tutorials = null!;
    private FieldAutomation _automation = null!;
    private WindowsModel _windows = null!;
    private FeatureScenes _otherScenes = null!;
    private Tweens _tweens = null!;
    private GameTime _time = null!;
    private SignalBus _signalBus = null!;
    private float _secondsLeft;

    private bool IsUnwelcome => _tutorials.IsTutorialStarted || _otherScenes.AreShown || !_automation.IsUnlocked(StructureTypeEnum.Graviton)
        || _windows.GetWindow(WindowTypeEnum.PlanetConfigurationWindow) is { IsOpen: true }
        || _windows.GetWindow(WindowTypeEnum.GameStatementWindow) is { IsOpen: true };

    public void Init(
        RewardedVideoManager manager, RandomRewardedVideoRewardsSO settings, AdManager adManager, TimeManager timeManager, TutorialManager tutorials,
        FieldAutomation automation, WindowsModel windows, FeatureScenes otherScenes, Tweens tweens, GameTime time, SignalBus signalBus)
    {
        (_manager, _settings, _adManager, _timeManager, _tutorials) = (manager, settings, adManager, timeManager, tutorials);
        (_automation, _windows, _otherScenes, _tweens, _time, _signalBus) = (automation, windows, otherScenes, tweens, time, signalBus);
    }

    protected override void Created()
    {
        _playAddButton.Clicked += HideImmediately;
        _playAddButton.Get<AdButton>()!.Rewarded += Pay;
        _timerText.Show(() => _secondsLeft);
        HideImmediately();
        CountToNext();
        _otherScenes.Switching += GiveWay;
        On<UpdateTimeSignal>(signal =>
        {
            if (signal.Id == TimerKind) Offer();
        });
        On<AdClosedSignal>(_ => CountToNext());
        On<AdLoadFailedSignal>(_ => CountToNext());
        On<ExpandAreaSignal>(_ => GiveWay());
        On<TutorialSignal>(_ =>
        {
            if (_tutorials.IsTutorialStarted) GiveWay(); // Many ask for a lesson that is long done.
        });
        On<TutorialCompletionSignal>(_ => GiveWay());
        On<StarExplosionSignal>(_ => GiveWay());
        On<GameStatementSignal>(_ => GiveWay());
        On<WindowSignal>(signal =>
        {
            if (signal is { WindowType: WindowTypeEnum.PlanetConfigurationWindow, State: false }) GiveWay();
        });
    }

    protected override void Updated()
    {
        if (_secondsLeft <= 0 || _windows.CoversWorld) return; // Nobody sees it behind a window.
        _secondsLeft -= _time.Delta;
        _timeSlider.Value = _secondsLeft / (_settings.ReactionTime + 1);
        if (_secondsLeft > 0) return;
        _playAddButton.CatchesPointer = false;
        _tweens.Move(Object, HiddenWindowPosition, SlidingTime).Eased(Ease.QuartIn).WhenDone(HideImmediately);
        CountToNext();
    }

    protected override void Destroyed() => _otherScenes.Switching -= GiveWay;

    private void On<TSignal>(Action<TSignal> react) => _signalBus.Subscribe(react, Object.Lifetime);

    private void Offer()
    {
        var (resource, amount) = _manager.MakeOffer();
        if (!_adManager.IsRewardedAdAvailable) CountToNext();
        else if (IsUnwelcome) GiveWay();
        else SlideIn(resource, amount);
    }

    private void SlideIn(ResourceTypeEnum resource, int amount)
    {
        _singleReward.Resource = resource;
        _rewardQuantity.Text = NumberUtils.ToShortScale(amount);
        _secondsLeft = _settings.ReactionTime + 1;
        _timeSlider.Value = 1;
        _tweens.Stop(Object);
        (Object.Active, _playAddButton.CatchesPointer) = (true, true);
        _tweens.Move(Object, Vector3.Zero, SlidingTime).Eased(Ease.QuartOut);
    }

    private void HideImmediately()
    {
        _tweens.Stop(Object);
        _secondsLeft = 0;
        Object.Position = HiddenWindowPosition;
        Object.Active = false;
    }

    private void Pay()
    {
        _manager.Pay();
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [_singleReward.Resource], EmitterRect = (Widget)Object.Parent! });
    }

    private void CountToNext()
    {
        if (_timeManager.GetTimeDataByGUID(Timer) is null) Count(_settings.WaitTime);
    }

    /// <summary>The wait goes on, unless it would be over too soon.</summary>
    private void GiveWay()
    {
        HideImmediately();
        if (_timeManager.RequestTimestampEnd(Timer, TimerKind) - _timeManager.GetDateTimeNowInSeconds >= SecondsOfPeace) return;
        if (_timeManager.GetTimeDataByGUID(Timer) is not null) _signalBus.Fire(new RemoveTimeSignal { GUID = Timer, CompletedActionTypeID = TimerKind });
        Count(SecondsOfPeace);
    }

    private void Count(double seconds) => _signalBus.Fire(new RegisterTimeSignal { UID = Timer, Id = TimerKind, Duration = seconds });
}
