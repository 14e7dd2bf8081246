namespace Quenvell.Game;

/// <summary>
/// Pays each absence once, as soon as the interface can tell the player. The income and the time of the player's return are saved in one step.
/// </summary>
public sealed class OfflineManager(
    AbsenceEarnings earnings, AbsenceNews news, TutorialManager tutorials, FirebaseManager firebase, TimeManager timers, Scenes scenes, SignalBus signalBus,
    Lifetime lifetime, ILogger<OfflineManager> logger)
    : IInitializable, ITickable
{
    private readonly List<Promise> _ready = [];
    private bool _isBack;

    /// <summary>Whether no absence waits to be paid.</summary>
    public bool IsOfflineCalculated { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<AFKSignal>(OnBack, lifetime);
        signalBus.Subscribe<ClaimOfflineResourcesSignal>(signal => signalBus.Fire(ResourcesSignal.AddExactly(signal.OfflineResources)), lifetime);
        signalBus.Subscribe<ReadySignal>(OnReady, lifetime);
        scenes.Loaded += name => _isBack |= name == nameof(SceneTypeEnum.UI);
    }

    /// <summary>By now the timers that ended during the absence have been handled in this tick, and no new cycle has begun.</summary>
    public void Tick()
    {
        if (!_isBack || !scenes.IsLoaded(nameof(SceneTypeEnum.UI))) return;
        _isBack = false;
        var away = timers.LastTimePlayerActivity > 0 ? Math.Max(0, timers.GetDateTimeNowInSeconds - timers.LastTimePlayerActivity) : 0;
        logger.LogInformation("Back from offline with time ({Time})", away);
        if (tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) && away >= firebase.GetIntValue(FirebaseRemoteConfigKeys.MinWaitTimeForOfflineReward))
            EvaluateOffline(away);
        news.GoOn();
        _ready.Clear();
        timers.SetLastTimePlayerActivity(force: true);
        IsOfflineCalculated = true;
    }

    /// <summary>Pays as if the player had been away for this long until now.</summary>
    public void SimulateOffline(double seconds)
    {
        logger.LogInformation("Simulating offline ({Time})", TimeUtils.ToHoursMinutesSecondsColonSeparatedTime((int)seconds));
        EvaluateOffline(seconds);
    }

    private void OnReady(ReadySignal signal)
    {
        if (!IsOfflineCalculated) _ready.Add(signal.Kept);
    }

    private void OnBack() => (_isBack, IsOfflineCalculated) = (true, false);

    private void EvaluateOffline(double away)
    {
        if (earnings.Pay(away, [.. _ready]) is { } told) news.Tell(told);
    }
}
