namespace Quenvell.Main;

/// <summary>Loads the scenes from the start of the program to the game: splash screen, intro, loading screen, game.</summary>
public sealed class ApplicationManager(
    SceneSwitcher scenes, SubSceneManager subScenes, FirebaseManager firebaseManager, InternetCheckerService internetChecker,
    SignalBus signalBus, Lifetime lifetime, Waits waits, GameOptions options, ILogger<ApplicationManager> logger)
    : IInitializable
{
    private const int SplashMilliseconds = 3500;
    private const int LoadingSteps = 3;
    private const float SecondsBetweenProbes = 1;

    public void Initialize()
    {
        internetChecker.CheckIntervalSeconds = SecondsBetweenProbes;
        internetChecker.StartChecking();
        signalBus.Subscribe<IntroCompletionSignal>(LogIntroCompletion, lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(OnTutorialCompleted, lifetime);
        if (!options.StartsWithTitle) return;
        waits.Start(() => scenes.Load(SceneTypeEnum.Main));
        signalBus.Subscribe<FirebaseInitializationSignal>(() => waits.Start(ShowSplashAndIntro), lifetime);
        signalBus.Subscribe<IntroSkipSignal>(() => waits.Start(LoadGameOnSkipIntro), lifetime);
        signalBus.Subscribe<IntroCompletionSignal>(() => waits.Start(LoadGameProgressAfterIntro), lifetime);
        signalBus.Subscribe<GameProgressSceneSignal>(OnGameProgressScene, lifetime);
    }

    private void LogIntroCompletion() => firebaseManager.LogEvent(FirebaseAnalyticsEventsKeys.IntroCompletion);

    private void OnTutorialCompleted(TutorialCompletionSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.WelcomeTutorial) firebaseManager.LogEvent(FirebaseAnalyticsEventsKeys.WelcomeTutorialCompletion);
    }

    private async Task ShowSplashAndIntro()
    {
        await scenes.Load(SceneTypeEnum.SplashScreen);
        await waits.Milliseconds(SplashMilliseconds, lifetime);
        scenes.Unload(SceneTypeEnum.SplashScreen);
        await scenes.Load(SceneTypeEnum.Intro);
    }

    private async Task LoadGameOnSkipIntro()
    {
        await EnterGame(SceneTypeEnum.Intro);
        CheckVersion();
    }

    /// <summary>After watching the intro, the player sees the epochs before the game starts.</summary>
    private async Task LoadGameProgressAfterIntro()
    {
        try
        {
            await scenes.Load(SceneTypeEnum.GameProgress);
            scenes.Unload(SceneTypeEnum.Intro);
            signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.GameProgress });
        }
        catch (ContentException exception)
        {
            logger.LogInformation("The game starts without the epochs: {Reason}", exception.Message);
            await EnterGame(SceneTypeEnum.Intro);
        }
    }

    private void OnGameProgressScene(GameProgressSceneSignal signal)
    {
        if (signal is { State: false, AfterIntro: true }) waits.Start(() => EnterGame(SceneTypeEnum.GameProgress));
    }

    private async Task EnterGame(SceneTypeEnum before)
    {
        await scenes.Cover(LoadingSteps, async () =>
        {
            scenes.Unload(before);
            scenes.Progress();
            await LoadGameAndUI();
        });
        signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
    }

    private async Task LoadGameAndUI()
    {
        await scenes.Load(SceneTypeEnum.Game);
        scenes.Progress();
        await scenes.Load(SceneTypeEnum.UI);
        scenes.Progress();
        if (options.Debug) waits.Start(() => scenes.Load(SceneTypeEnum.DebugUI));
        await subScenes.LoadSceneAsync();
    }

    private void CheckVersion()
    {
        var latest = firebaseManager.GetStringValue(FirebaseRemoteConfigKeys.AndroidGameVersion);
        if (!ApplicationUtils.CheckIfNewApplicationVersion(latest)) return;
        logger.LogInformation("Version {Version} is out.", latest);
        signalBus.Fire(WindowSignal.Open(WindowTypeEnum.UpdateGameVersionPopupWindow));
    }
}
