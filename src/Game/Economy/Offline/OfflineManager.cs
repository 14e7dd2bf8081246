namespace Quenvell.Game;

/// <summary>
/// Pays each absence once, as soon as the interface can tell the player. The income and the time of the player's return are saved in one step.
/// </summary>
public sealed class OfflineManager(
    AbsenceIncome income, TutorialManager tutorials, FirebaseManager firebase, TimeManager timers, GameTime time, Scenes scenes, FeatureScenes otherScenes,
    Waits waits, SignalBus signalBus, Lifetime lifetime, ILogger<OfflineManager> logger)
    : IInitializable, ITickable
{
    private bool _isBack;

    /// <summary>Whether no absence waits to be paid.</summary>
    public bool IsOfflineCalculated { get; private set; }

    /// <summary>Whether an absence waits to be paid that is long enough to count.</summary>
    public bool OwesIncome => !IsOfflineCalculated && IsPaid(Away);

    private double Away => timers.LastTimePlayerActivity > 0 ? Math.Max(0, timers.GetDateTimeNowInSeconds - timers.LastTimePlayerActivity) : 0;

    public void Initialize()
    {
        signalBus.Subscribe<AFKSignal>(OnBack, lifetime);
        signalBus.Subscribe<ClaimOfflineResourcesSignal>(signal => signalBus.Fire(ResourcesSignal.AddExactly(signal.OfflineResources)), lifetime);
        scenes.Loaded += name => _isBack |= name == nameof(SceneTypeEnum.UI);
    }

    /// <summary>By now the timers that ended during the absence have been handled in this tick, and no new cycle has begun.</summary>
    public void Tick()
    {
        if (!_isBack || time.IsPaused || !scenes.IsLoaded(nameof(SceneTypeEnum.UI))) return;
        _isBack = false;
        var away = Away;
        logger.LogInformation("Back from offline with time ({Time})", away);
        if (IsPaid(away)) EvaluateOffline(away);
        timers.SetLastTimePlayerActivity(force: true);
        IsOfflineCalculated = true;
    }

    /// <summary>Pays as if the player had been away for this long until now.</summary>
    public void SimulateOffline(double seconds)
    {
        logger.LogInformation("Simulating offline ({Time})", TimeUtils.ToHoursMinutesSecondsColonSeparatedTime((int)seconds));
        EvaluateOffline(seconds);
    }

    private bool IsPaid(double away) => tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial)
        && away >= firebase.GetIntValue(FirebaseRemoteConfigKeys.MinWaitTimeForOfflineReward);

    private void OnBack() => (_isBack, IsOfflineCalculated) = (true, false);

    private void EvaluateOffline(double away)
    {
        var news = income.Pay(away);
        if (news.GravityFieldOfflineTachyonResources > 0 || news.Sources.Any(static source => source.Values.Any(static amount => amount != 0)))
            waits.Start(() => Tell(news));
    }

    /// <summary>The loading screen may still hide the game. A lesson isn't interrupted.</summary>
    private async Task Tell(OpenOfflineRewardsWindowSignal news)
    {
        await waits.Until(() => !scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen)) && !otherScenes.AreShown, lifetime);
        if (!tutorials.IsTutorialStarted) signalBus.Fire(news);
    }
}
