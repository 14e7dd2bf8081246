namespace Quenvell.Game;

/// <summary>
/// Runs one lesson at a time, and saves it when it is over. A request for another one meanwhile is forgotten. A player who dies or travels leaves the lesson,
/// unless the lesson asked for the journey. Then it goes on where they arrive.
/// </summary>
internal sealed class TutorialRunner(
    TutorialManager tutorials, TutorialsSO settings, TutorialReadiness readiness, TutorialCourse course, TutorialHold hold, TutorialCompletion completion,
    Limelight limelight, FeatureScenes otherScenes, SignalBus signalBus, Lifetime lifetime, ILogger<TutorialRunner> logger)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<TutorialSignal>(OnTutorialSignal, lifetime);
        signalBus.Subscribe<StopTutorialSignal>(OnStopTutorialSignal, lifetime);
        signalBus.Subscribe<WormholeSignal>(OnWormhole, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(() => Stop(), lifetime);
    }

    private void OnTutorialSignal(TutorialSignal signal)
    {
        var type = signal.TutorialTypeToPlay;
        var lesson = settings.Tutorials.GetValueOrDefault(type);
        if (signal.IsAfterClaim && (otherScenes.AreShown || lesson is { TeachesButton: true })) return;
        if (!signal.IsAfterClaim || (limelight.IsFree && lesson is not { OnlySpeaks: false })) StartTutorial(type);
        else if (CanStart(type)) signalBus.Fire<CloseAllWindowsSignal>(); // So that the player sees the celebration.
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
        tutorials.CurrentTutorial = type;
        tutorials.IsTutorialStarted = true;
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

    /// <summary>The lesson goes on if a button is highlighted, since only this button can have begun the journey.</summary>
    private void OnWormhole()
    {
        if (course.Run is { Highlighted: UITypeEnum.None }) Stop();
    }

    private void OnStopTutorialSignal(StopTutorialSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.None || signal.TutorialType == course.Run?.Type) Stop(signal.KeepsWindows);
    }

    private void Stop(bool keepsWindows = false)
    {
        if (course.Run is not { } run) return;
        logger.LogInformation("The tutorial {Tutorial} is stopped.", run.Type);
        tutorials.IsTutorialStarted = false;
        var isHeard = course.Leave(run, keepsWindows);
        if (isHeard || tutorials.IsTutorialDone(run.Type)) End(run); // Only a last remark was left, so the lesson never comes again.
        else hold.End();
    }
}
