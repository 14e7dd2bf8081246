namespace Quenvell.Game;

/// <summary>
/// Plays one lesson at a time, and notes it when it is over. A wish for another one meanwhile is forgotten. Who dies, flies on instead of looking at a new
/// button, or travels on leaves the lesson, unless the journey is what it asks for: then it goes on where he arrives.
/// </summary>
internal sealed class TutorialRunner(
    TutorialManager tutorials, TutorialsSO settings, TutorialReadiness readiness, TutorialSteps steps, TutorialHold hold, TutorialCompletion completion,
    CameraModel camera, Scenes scenes, Waits waits, SignalBus signalBus, Lifetime lifetime, ILogger<TutorialRunner> logger)
    : IInitializable, IDisposable
{
    /// <summary>Until he is shown a button again that he has flown away from.</summary>
    private const double RestWhenFlownOn = 25;

    private TutorialRun? _run;
    private bool _isTravelling;

    public void Initialize()
    {
        signalBus.Subscribe<TutorialSignal>(OnTutorialSignal, lifetime);
        signalBus.Subscribe<StopTutorialSignal>(OnStopTutorialSignal, lifetime);
        signalBus.Subscribe<GoToNextStepSignal>(GoOn, lifetime);
        signalBus.Subscribe<PlayerStorageUnloadSignal>(OnPlayerStorageUnloadSignal, lifetime);
        signalBus.Subscribe<MissionCompleteSignal>(OnMissionComplete, lifetime);
        signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);
        signalBus.Subscribe<TutorialStepCompleteSignal>(OnTutorialStepCompleteSignal, lifetime);
        signalBus.Subscribe<WormholeSignal>(OnWormhole, lifetime);
        signalBus.Subscribe<WormholeAnimationEndSignal>(() => _isTravelling = false, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(Stop, lifetime);
        camera.JoystickMovePerformed += OnSteer;
    }

    public void Dispose() => camera.JoystickMovePerformed -= OnSteer;

    private void OnSteer(Vector2 direction)
    {
        if (direction != Vector2.Zero && _run is { IsOffer: true } run)
            signalBus.Fire(new StopTutorialSignal { TutorialType = run.Type, Rest = run.HasSpoken ? RestWhenFlownOn : 0 });
    }

    private void OnTutorialSignal(TutorialSignal signal)
    {
        var type = signal.TutorialTypeToPlay;
        if (!signal.IsAfterClaim || settings.Tutorials.GetValueOrDefault(type) is not { TeachesButton: true }) StartTutorial(type);
    }

    private void StartTutorial(TutorialTypeEnum type)
    {
        if (type == TutorialTypeEnum.None) return;
        if (tutorials.IsTutorialStarted || tutorials.IsTutorialDone(type) || !readiness.IsReady(type))
        {
            logger.LogInformation("The tutorial {Tutorial} is done, another one is running, or it can't be learned here.", type);
            return;
        }

        if (!settings.Tutorials.TryGetValue(type, out var tutorial) || tutorial.TutorialSteps.Count == 0)
        {
            logger.LogError("The tutorial {Tutorial} has no steps.", type);
            return;
        }

        logger.LogInformation("The tutorial {Tutorial} begins.", type);
        (_run, tutorials.CurrentTutorial, tutorials.IsTutorialStarted) = (new TutorialRun(type, tutorial), type, true);
        hold.Begin(_run);
        waits.Start(() => BeginWhenSeen(_run));
    }

    /// <summary>Nobody learns anything behind the loading screen.</summary>
    private async Task BeginWhenSeen(TutorialRun run)
    {
        const string screen = nameof(SceneTypeEnum.LoadingScreen);
        if (scenes.IsLoaded(screen)) await waits.Until(() => !scenes.IsLoaded(screen), run.Lifetime);
        NextStep(run);
    }

    private void NextStep(TutorialRun run)
    {
        if (_isTravelling)
        {
            waits.Start(() => GoOnAfterJourney(run));
            return;
        }

        do
        {
            if (run.TakeStep()) continue;
            Complete(run);
            return;
        }
        while (!readiness.MakesSense(run.Step));
        if (!steps.Begin(run)) steps.Show(run);
    }

    private async Task GoOnAfterJourney(TutorialRun run)
    {
        await waits.Until(() => !_isTravelling, run.Lifetime);
        NextStep(run);
    }

    /// <summary>While a button is lit, only that can have begun the journey.</summary>
    private void OnWormhole()
    {
        if (_run is { Highlighted: UITypeEnum.None }) Stop();
        _isTravelling = true;
    }

    /// <summary>Whatever reports late, when nothing runs any more, changes nothing.</summary>
    private void GoOn()
    {
        if (_run is { HasBegun: true } run) NextStep(run);
    }

    private void OnPlayerStorageUnloadSignal()
    {
        if (_run?.Step.TutorialStepCustomActionType == TutorialStepCustomActionTypeEnum.FirstUnloadToInitialSingularity) GoOn();
    }

    private void OnMissionComplete()
    {
        if (_run is not { HasBegun: true, Step.IsWaitingForAction: true } run || readiness.MakesSense(run.Step)) return;
        steps.EndTask();
        NextStep(run);
    }

    /// <summary>After a dialogue its step goes on with what it highlights; behind the last one nothing follows.</summary>
    private void OnConversation(UICharacterConversationSignal signal)
    {
        if (_run is not { IsTalking: true } run || signal.ModifyConversationState != ModifyConversationStateEnum.EndConversation) return;
        run.IsTalking = false;
        if (run.IsLastStep) Complete(run);
        else if ((!run.Step.BlockInput || !steps.Begin(run)) && !steps.Highlight(run)) NextStep(run);
    }

    private void OnTutorialStepCompleteSignal(TutorialStepCompleteSignal signal)
    {
        if (_run is not { HasBegun: true } run) return;
        if (signal.TutorialStepType == TutorialStepTypeEnum.Highlight) steps.EndHighlight(run, signal.IsPressed);
        if (!steps.Highlight(run)) NextStep(run);
    }

    private void Complete(TutorialRun run)
    {
        End(run);
        StartTutorial(run.Tutorial.NextTutorialType);
    }

    private void End(TutorialRun run)
    {
        run.Lifetime.End();
        _run = null;
        completion.Note(run.Type);
        tutorials.IsTutorialStarted = false;
        hold.End();
        steps.Finish(run.Tutorial.TutorialCustomActionType);
        logger.LogInformation("The tutorial {Tutorial} is done.", run.Type);
    }

    private void OnStopTutorialSignal(StopTutorialSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.None || signal.TutorialType == _run?.Type) Stop();
    }

    private void Stop()
    {
        if (_run is not { } run) return;
        logger.LogInformation("The tutorial {Tutorial} is stopped.", run.Type);
        run.Lifetime.End();
        (_run, tutorials.IsTutorialStarted) = (null, false);
        signalBus.Fire<CloseAllWindowsSignal>();
        steps.Abandon(run);
        if (steps.IsHeard(run) || tutorials.IsTutorialDone(run.Type)) End(run); // It had only something left to say, and never comes again.
        else hold.End();
    }
}
