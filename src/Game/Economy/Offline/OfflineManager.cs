namespace Quenvell.Game;

/// <summary>
/// Pays each absence once, as soon as the interface can tell the player. The income and the time of the player's return are saved in one step.
/// </summary>
public sealed class OfflineManager(
    AbsenceIncome income, TutorialManager tutorials, FirebaseManager firebase, TimeManager timers, GameTime time, Scenes scenes, FeatureScenes otherScenes,
    WindowsModel windows, Waits waits, SignalBus signalBus, Lifetime lifetime, ILogger<OfflineManager> logger)
    : IInitializable, ITickable
{
    /// <summary>Whether no absence waits to be paid.</summary>
    public bool IsOfflineCalculated { get; private set; }

    private double Away => timers.LastTimePlayerActivity > 0 ? Math.Max(0, timers.GetDateTimeNowInSeconds - timers.LastTimePlayerActivity) : 0;

    private bool IsLongEnough => tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial)
        && Away >= firebase.GetIntValue(FirebaseRemoteConfigKeys.MinWaitTimeForOfflineReward);

    public void Initialize()
    {
        signalBus.Subscribe<AFKSignal>(OnBack, lifetime);
        signalBus.Subscribe<ClaimOfflineResourcesSignal>(signal => signalBus.Fire(ResourcesSignal.AddExactly(signal.OfflineResources)), lifetime);
        OnBack();
    }

    /// <summary>By now the timers that ended during the absence have been handled in this tick, and no new cycle has begun.</summary>
    public void Tick()
    {
        if (IsOfflineCalculated || time.IsPaused || !scenes.IsLoaded(nameof(SceneTypeEnum.UI))) return;
        if (IsLongEnough) EvaluateOffline(Away); // At the start, the limit may have been fetched only after the player's return.
        EndAbsence();
    }

    /// <summary>Pays as if the player had been away for this long until now.</summary>
    public void SimulateOffline(double seconds)
    {
        logger.LogInformation("Simulating offline ({Time})", TimeUtils.ToHoursMinutesSecondsColonSeparatedTime((int)seconds));
        EvaluateOffline(seconds);
    }

    /// <summary>An absence that is too short to be paid is over at once, so that the timers which ended meanwhile pay as if the player had been here.</summary>
    private void OnBack()
    {
        logger.LogInformation("Back from offline with time ({Time})", Away);
        IsOfflineCalculated = false;
        if (!IsLongEnough) EndAbsence();
    }

    private void EndAbsence()
    {
        timers.SetLastTimePlayerActivity(force: true);
        IsOfflineCalculated = true;
    }

    private void EvaluateOffline(double away)
    {
        var news = income.Pay(away);
        if (news.GravityFieldOfflineTachyonResources > 0 || news.Sources.Any(static source => source.Values.Any(static amount => amount != 0)))
            waits.Start(() => Tell(news));
    }

    /// <summary>The game may still be hidden, or the player may not have closed the last report yet. A lesson isn't interrupted.</summary>
    private async Task Tell(OpenOfflineRewardsWindowSignal news)
    {
        await waits.Until(
            () => !scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen)) && !otherScenes.AreShown
                && windows.GetWindow(news.WindowType) is not { IsOpen: true },
            lifetime);
        if (!tutorials.IsTutorialStarted) signalBus.Fire(news);
    }
}
