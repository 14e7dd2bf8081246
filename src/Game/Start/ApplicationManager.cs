namespace Quenvell.Main;

/// <summary>Carries the player from the first picture into the game: splash, intro, loading screen, game.</summary>
public sealed class ApplicationManager(
    SceneSwitcher scenes, SubSceneManager subScenes, FirebaseManager firebaseManager, InternetCheckerService internetChecker, SignalBus signalBus, Waits waits,
    GameOptions options, ILogger<ApplicationManager> logger)
    : IInitializable, IDisposable
{
    private const int SplashMilliseconds = 3500;
    private const int LoadingSteps = 3;
    private const float SecondsBetweenProbes = 1;

    public bool IsInternetConnection => internetChecker.IsInternetConnection;

    public void Initialize()
    {
        internetChecker.CheckIntervalSeconds = SecondsBetweenProbes;
        internetChecker.StartChecking();
        signalBus.Subscribe<IntroCompletionSignal>(OnIntroCompleted, scenes.Lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(OnTutorialCompleted, scenes.Lifetime);
        if (!options.StartsWithTitle) return;
        waits.Start(() => scenes.Load(SceneTypeEnum.Main));
        signalBus.Subscribe<FirebaseInitializationSignal>(OnReady);
        signalBus.Subscribe<IntroSkipSignal>(OnIntroSkipped);
    }

    public void Dispose()
    {
        signalBus.TryUnsubscribe<FirebaseInitializationSignal>(OnReady);
        signalBus.TryUnsubscribe<IntroSkipSignal>(OnIntroSkipped);
        scenes.Lifetime.End();
    }

    private void OnIntroCompleted() => firebaseManager.LogEvent(FirebaseAnalyticsEventsKeys.IntroCompletion);

    private void OnTutorialCompleted(TutorialCompletionSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.WelcomeTutorial) firebaseManager.LogEvent(FirebaseAnalyticsEventsKeys.WelcomeTutorialCompletion);
    }

    private void OnReady() => waits.Start(async () =>
    {
        await scenes.Load(SceneTypeEnum.SplashScreen);
        await waits.Milliseconds(SplashMilliseconds, scenes.Lifetime);
        scenes.Unload(SceneTypeEnum.SplashScreen);
        await scenes.Load(SceneTypeEnum.Intro);
    });

    private void OnIntroSkipped() => waits.Start(async () =>
    {
        await scenes.Cover(LoadingSteps, async () =>
        {
            scenes.Unload(SceneTypeEnum.Intro);
            scenes.Progress();
            await LoadGameAndUI();
        });
        signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        CheckVersion();
    });

    private async Task LoadGameAndUI()
    {
        await scenes.Load(SceneTypeEnum.Game);
        scenes.Progress();
        await scenes.Load(SceneTypeEnum.UI);
        scenes.Progress();
        await subScenes.LoadSceneAsync();
    }

    private void CheckVersion()
    {
        var latest = firebaseManager.GetStringValue(FirebaseRemoteConfigKeys.AndroidGameVersion);
        if (!ApplicationUtils.CheckIfNewApplicationVersion(latest)) return;
        logger.LogInformation("Version {Version} is out.", latest);
        signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.UpdateGameVersionPopupWindow, State = true });
    }
}
