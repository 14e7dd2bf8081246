namespace Quenvell.Game;

/// <summary>
/// Has one lesson run at a time, and notes it when it is over. A wish for another one meanwhile is forgotten. Who dies or travels on leaves the lesson,
/// unless the journey is what it asks for: then it goes on where he arrives.
/// </summary>
internal sealed class TutorialRunner(
    TutorialManager tutorials, TutorialsSO settings, TutorialReadiness readiness, TutorialCourse course, TutorialHold hold, TutorialCompletion completion,
    Limelight limelight, SignalBus signalBus, Lifetime lifetime, ILogger<TutorialRunner> logger)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<TutorialSignal>(OnTutorialSignal, lifetime);
        signalBus.Subscribe<StopTutorialSignal>(OnStopTutorialSignal, lifetime);
        signalBus.Subscribe<WormholeSignal>(OnWormhole, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(Stop, lifetime);
    }

    private void OnTutorialSignal(TutorialSignal signal)
    {
        var type = signal.TutorialTypeToPlay;
        if (signal.IsAfterClaim && settings.Tutorials.GetValueOrDefault(type) is { TeachesButton: true }) return;
        if (!signal.IsAfterClaim || limelight.IsFree) StartTutorial(type);
        else if (CanStart(type)) signalBus.Fire<CloseAllWindowsSignal>(); // So that he sees how that is celebrated.
    }

    private bool CanStart(TutorialTypeEnum type) =>
        type != TutorialTypeEnum.None && !tutorials.IsTutorialStarted && !tutorials.IsTutorialDone(type) && readiness.IsReady(type);

    private void StartTutorial(TutorialTypeEnum type)
    {
        if (type == TutorialTypeEnum.None) return;
        if (!CanStart(type))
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
        (tutorials.CurrentTutorial, tutorials.IsTutorialStarted) = (type, true);
        var run = new TutorialRun(type, tutorial);
        hold.Begin(run);
        course.Begin(run, Complete);
    }

    private void Complete(TutorialRun run)
    {
        End(run);
        StartTutorial(run.Tutorial.NextTutorialType);
    }

    private void End(TutorialRun run)
    {
        completion.Note(run.Type);
        tutorials.IsTutorialStarted = false;
        hold.End();
        completion.Follow(run.Tutorial);
        logger.LogInformation("The tutorial {Tutorial} is done.", run.Type);
    }

    /// <summary>While a button is lit, only that can have begun the journey.</summary>
    private void OnWormhole()
    {
        if (course.Run is { Highlighted: UITypeEnum.None }) Stop();
    }

    private void OnStopTutorialSignal(StopTutorialSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.None || signal.TutorialType == course.Run?.Type) Stop();
    }

    private void Stop()
    {
        if (course.Run is not { } run) return;
        logger.LogInformation("The tutorial {Tutorial} is stopped.", run.Type);
        tutorials.IsTutorialStarted = false;
        var isHeard = course.Leave(run);
        if (isHeard || tutorials.IsTutorialDone(run.Type)) End(run); // It had only something left to say, and never comes again.
        else hold.End();
    }
}
