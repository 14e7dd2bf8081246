namespace Quenvell.Game;

/// <summary>
/// Pays each absence once, as soon as the interface can tell of it: what was made, and the note that the player is here again, are saved
/// in one step.
/// </summary>
public sealed class OfflineManager(
    AutomationMediator automation, GravitonAbsence gravitons, ProducerAbsence producers, GenericFieldsManager fields, TutorialManager tutorials,
    FirebaseManager firebase, TimeManager timers, Scenes scenes, PlayerHolds holds, PlayerManager player, PlayerStorageManager storage, HudBalances balances,
    Waits waits, SignalBus signalBus, Lifetime lifetime, ILogger<OfflineManager> logger)
    : IInitializable, ITickable
{
    /// <summary>After that much a player wants to know what has happened, however little it is.</summary>
    private const int LongAbsence = 10 * TimeUtils.SecondsInMinute;

    private readonly List<string> _ready = [];
    private bool _isBack;

    /// <summary>No absence waits to be paid.</summary>
    public bool IsOfflineCalculated { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<AFKSignal>(OnBack, lifetime);
        signalBus.Subscribe<ClaimOfflineResourcesSignal>(signal => signalBus.Fire(Payment(signal.OfflineResources)), lifetime);
        signalBus.Subscribe<ReadySignal>(OnReady, lifetime);
        scenes.Loaded += name => _isBack |= name == nameof(SceneTypeEnum.UI);
    }

    /// <summary>Timers that ended meanwhile have been heard in this tick, and no new cycle has begun.</summary>
    public void Tick()
    {
        if (!_isBack || !scenes.IsLoaded(nameof(SceneTypeEnum.UI))) return;
        _isBack = false;
        var away = timers.LastTimePlayerActivity > 0 ? Math.Max(0, timers.GetDateTimeNowInSeconds - timers.LastTimePlayerActivity) : 0;
        if (tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) && away >= firebase.GetIntValue(FirebaseRemoteConfigKeys.MinWaitTimeForOfflineReward))
            EvaluateOffline(away);
        _ready.Clear();
        timers.SetLastTimePlayerActivity(force: true);
        IsOfflineCalculated = true;
    }

    /// <summary>Pays as if the player had been away so long until now.</summary>
    public void SimulateOffline(double seconds)
    {
        logger.LogInformation("Simulating offline ({Time})", TimeUtils.ToHoursMinutesSecondsColonSeparatedTime((int)seconds));
        EvaluateOffline(seconds);
    }

    /// <summary>Changes the wallet by what was made and used. A booster's gain is in it. Nobody discovers what he got nothing of.</summary>
    internal static ResourcesSignal Payment(Dictionary<ResourceTypeEnum, int> resources) => new()
    {
        ResourceOperationType = ResourceOperationTypeEnum.Add,
        Resources = resources.Where(static pair => pair.Value != 0).ToDictionary(),
        IsBoosted = true,
    };

    private void OnReady(ReadySignal signal)
    {
        if (!IsOfflineCalculated) _ready.Add(signal.Name);
    }

    private void OnBack() => (_isBack, IsOfflineCalculated) = (true, false);

    private void EvaluateOffline(double away)
    {
        var evaluation = automation.EvaluateAutomationIncome(away, AutomationTypeEnum.Offline, ignoreMaxEvaluatedTime: false);
        var tachyons = fields.GetHotSpotDataArray().Count(static field => field.HotSpot.IsTachyonSpawned);
        var (income, storages, areFull, missing) = gravitons.Pay(evaluation);
        var news = new OpenOfflineRewardsWindowSignal
        {
            WindowType = WindowTypeEnum.OfflineRewardsWindow,
            State = true,
            GravityFieldOfflineTachyonResources = tachyons,
            GravitonOfflineResources = income,
            GravitonOfflineStorageResources = storages,
            AreStoragesFull = areFull,
            GravitonMissingResources = missing,
            ProducerOfflineResources = producers.Pay(away, evaluation.MaximumEvaluatedTime),
            Ready = [.. _ready],
            Time = (int)evaluation.TotalEvaluatedTime,
            TimeAway = int.CreateSaturating(away),
            MaximumTime = int.CreateSaturating(evaluation.MaximumEvaluatedTime),
        };
        if (tachyons == 0 && _ready.Count == 0 && news.Sources.All(static source => source.Values.All(static amount => amount == 0))) return;
        balances.Withhold(news.Gains);
        waits.Start(() => Tell(news));
    }

    /// <summary>The loading screen may still hide the game, or another scene in which the window could not be closed. Lessons are not interrupted.</summary>
    private async Task Tell(OpenOfflineRewardsWindowSignal news)
    {
        await waits.Until(() => !scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen)) && !holds.IsHeld(PlayerHoldEnum.Buttons), lifetime);
        if (!tutorials.IsTutorialStarted && IsWorthWindow(news))
        {
            signalBus.Fire(news);
            return;
        }

        balances.Release();
        signalBus.Fire(new UIFXPlayRewardSignal { Resources = news.Gains.Keys, Place = player.GetPlayerPosition() ?? default });
    }

    /// <summary>What one flight brings only flies into the wallet, unless something has become ready.</summary>
    private bool IsWorthWindow(OpenOfflineRewardsWindowSignal news) =>
        news.TimeAway >= LongAbsence || news.Ready.Count > 0 || news.GravityFieldOfflineTachyonResources > 0
        || news.Sources.Sum(CollectionUtils.Sum) >= storage.PlayerStorageCapacity;
}
