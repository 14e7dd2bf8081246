namespace Quenvell.Game;

/// <summary>
/// Pays for up to five videos until midnight. The next event begins two days after that. The first event begins when a certain mission is claimed.
/// </summary>
public sealed class WatchAdsEventManager(
    SaveManager saveManager, WatchAdsEventDictionarySO settings, QuestMediator quests, TimeManager timers, TimeProvider clock,
    SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.WatchAdsEventManager), IInitializable
{
    public const string Timer = "WatchAdsEventManager";

    /// <summary>The mission that starts the first event.</summary>
    private const MissionIDTypeEnum Opening = MissionIDTypeEnum.Quest003Mission04;

    private const int SecondsBetweenEvents = 48 * TimeUtils.SecondsInHour;

    [SaveField] private int _watchedAdsByPlayer;
    [SaveField] private bool _isEventOpen;

    /// <summary>Index of the video that the player watches for the event. It is paid even if the event ends first.</summary>
    private int? _begunVideo;

    /// <summary>Number of videos that were paid in this event.</summary>
    public int WatchedAdsByPlayer => _watchedAdsByPlayer;

    public bool IsEventOpen => _isEventOpen;

    public double SecondsLeft => timers.SecondsLeft(Timer, CompletedActionTypeEnum.WatchAdsEventEnd);

    /// <summary>What the videos pay, one after another.</summary>
    public WatchAdsEventSO Rewards => settings.WatchAdsEventDictionary[ResourceTypeEnum.Tachyon];

    private bool HasVideosLeft => _watchedAdsByPlayer < Rewards.Value.Count;

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<MissionClaimSignal>(OnMissionClaimed, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<DisplayAdSignal>(OnVideoBegun, lifetime);
        CalculateAndSetEventWindow();
    }

    /// <summary>Pays for a video. Returns false if the event was already over when it began.</summary>
    public bool AddSave()
    {
        if (_begunVideo is not { } video) return false;
        _begunVideo = null;
        signalBus.Fire(ResourceSignal.Add(Rewards.ResourceTypes, Rewards.Value[video]));
        if (!_isEventOpen) return true;
        _watchedAdsByPlayer++;
        _isEventOpen = HasVideosLeft;
        SaveFields(forceImmediateWrite: false);
        if (!_isEventOpen) signalBus.Fire<WatchedAllAdsEventSignal>();
        return true;
    }

    private void OnVideoBegun(DisplayAdSignal signal) =>
        _begunVideo = _isEventOpen && signal.AdRequester == AdRequesterEnum.WatchAdsEvent ? _watchedAdsByPlayer : null;

    private void OnMissionClaimed(MissionClaimSignal signal)
    {
        if (signal.MissionIDType == Opening) CalculateAndSetEventWindow();
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id is CompletedActionTypeEnum.WatchAdsEventEnd or CompletedActionTypeEnum.WatchAdsEventNextStart) CalculateAndSetEventWindow();
    }

    /// <summary>Derives from the timers whether an event is open, over, or due to begin.</summary>
    private void CalculateAndSetEventWindow()
    {
        if (!quests.IsClaimed(Opening)) return;
        if (IsRunning(CompletedActionTypeEnum.WatchAdsEventEnd))
        {
            _isEventOpen = HasVideosLeft;
        }
        else if (IsRunning(CompletedActionTypeEnum.WatchAdsEventNextStart))
        {
            _watchedAdsByPlayer = 0;
            _isEventOpen = false;
        }
        else
        {
            BeginEvent();
        }

        SaveFields(forceImmediateWrite: false);
    }

    private bool IsRunning(CompletedActionTypeEnum kind) => timers.HasTimer(Timer, kind);

    private void BeginEvent()
    {
        var seconds = clock.SecondsToMidnight();
        _watchedAdsByPlayer = 0;
        _isEventOpen = true;
        signalBus.Fire(new PushNotificationSignal
        {
            Title = "Don’t Miss Our Tachyon Event!",
            Text = "Jump back in now to get Tachyons in our limited-time Event!",
            Hours = seconds / TimeUtils.SecondsInHour,
            Id = PushNotificationIdEnum.WatchAdsEvent,
        });
        signalBus.Fire(new RegisterTimeSignal { UID = Timer, Id = CompletedActionTypeEnum.WatchAdsEventEnd, Duration = seconds });
        signalBus.Fire(new RegisterTimeSignal { UID = Timer, Id = CompletedActionTypeEnum.WatchAdsEventNextStart, Duration = seconds + SecondsBetweenEvents });
    }
}
