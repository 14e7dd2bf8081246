/*
 * Turns signals into the progress of a lesson, whose state is in _run. A request that passes the
 * checks creates a run, takes the holds and, once the loading screen is gone, enters NextStep.
 * From there TutorialSteps carries out each step, and control comes back through signals that
 * report a finished step, dialogue or highlight. The run ends either in Complete, which saves it
 * and may start the next lesson, or in a stop, which saves nothing.
 */
namespace Quenvell.Game;

/// <summary>Runs one lesson at a time, step by step, and saves it when it is over. A request for another one meanwhile is forgotten.</summary>
internal sealed class TutorialRunner(
    TutorialManager tutorials, TutorialsSO settings, TutorialReadiness readiness, TutorialSteps steps, TutorialHold hold, TutorialCompletion completion,
    Scenes scenes, Waits waits, SignalBus signalBus, Lifetime lifetime, ILogger<TutorialRunner> logger)
    : IInitializable
{
    /// <summary>
    /// Null while no lesson runs, which is how the signal handlers know to ignore a report.
    /// </summary>
    private TutorialRun? _run;

    public void Initialize()
    {
        signalBus.Subscribe<TutorialSignal>(signal => StartTutorial(signal.TutorialTypeToPlay), lifetime);
        signalBus.Subscribe<StopTutorialSignal>(OnStopTutorialSignal, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(signalBus.Fire<StopTutorialSignal>, lifetime);
        signalBus.Subscribe<GoToNextStepSignal>(GoOn, lifetime);
        signalBus.Subscribe<PlayerStorageUnloadSignal>(OnPlayerStorageUnloadSignal, lifetime);
        signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);
        signalBus.Subscribe<TutorialStepCompleteSignal>(OnTutorialStepCompleteSignal, lifetime);
    }

    private void StartTutorial(TutorialTypeEnum type)
    {
        if (type == TutorialTypeEnum.None) return;
        if (tutorials.IsTutorialStarted || tutorials.IsTutorialDone(type) || !readiness.IsReady(type))
        {
            logger.LogInformation("The tutorial {Tutorial} is done, another one is running, or it can't be learned here.", type);
            return;
        }

        // Checked before any state is set, so a lesson without steps can't leave IsTutorialStarted
        // on and block the others.
        if (!settings.Tutorials.TryGetValue(type, out var tutorial) || tutorial.TutorialSteps.Count == 0)
        {
            logger.LogError("The tutorial {Tutorial} has no steps.", type);
            return;
        }

        logger.LogInformation("The tutorial {Tutorial} begins.", type);
        // CompleteEarly reads this to know which lesson to save.
        tutorials.CurrentTutorial = type;
        tutorials.IsTutorialStarted = true;
        var run = _run = new TutorialRun(type, tutorial);
        hold.Begin(run);
        waits.Start(() => BeginWhenSeen(run));
    }

    /// <summary>Waits for the end of the loading screen, which would hide the lesson.</summary>
    private async Task BeginWhenSeen(TutorialRun run)
    {
        const string screen = nameof(SceneTypeEnum.LoadingScreen);
        if (scenes.IsLoaded(screen)) await waits.Until(() => !scenes.IsLoaded(screen), run.Lifetime);
        NextStep(run);
    }

    private void NextStep(TutorialRun run)
    {
        do
        {
            // Here continue jumps to the loop's condition, so the step just taken is tested and
            // skipped if it isn't needed. If only the second of two steps is needed, the loop runs
            // twice and stops at that one.
            if (run.TakeStep()) continue;
            Complete(run);
            return;
        }
        while (!readiness.IsNeeded(run.Step));
        if (!steps.Begin(run)) steps.Show(run);
    }

    /// <summary>Late reports are ignored if no lesson is running.</summary>
    private void GoOn()
    {
        if (_run is { HasBegun: true } run) NextStep(run);
    }

    private void OnPlayerStorageUnloadSignal()
    {
        if (_run?.Step.TutorialStepCustomActionType == TutorialStepCustomActionTypeEnum.FirstUnloadToInitialSingularity) GoOn();
    }

    /// <summary>After its dialogue a step goes on with what it highlights. A dialogue in the last step ends the lesson.</summary>
    private void OnConversation(UICharacterConversationSignal signal)
    {
        if (_run is not { IsTalking: true } run || signal.ModifyConversationState != ModifyConversationStateEnum.EndConversation) return;
        run.IsTalking = false;
        if (run.IsLastStep) Complete(run);
        else if (!steps.Begin(run) && !steps.Highlight(run)) NextStep(run);
    }

    private void OnTutorialStepCompleteSignal(TutorialStepCompleteSignal signal)
    {
        if (_run is not { HasBegun: true } run) return;
        // Must come before Highlight, which replaces run.Highlighted, the element that is to be
        // switched off. With two elements, the first report leads to the second element and the
        // second report to the next step.
        if (signal.TutorialStepType == TutorialStepTypeEnum.Highlight) steps.EndHighlight(run);
        if (!steps.Highlight(run)) NextStep(run);
    }

    /// <summary>
    /// The run is cleared first, so that signals fired during the cleanup find no lesson to move
    /// on. IsTutorialStarted must be off and the old holds ended before the next lesson starts,
    /// since StartTutorial would refuse it otherwise and hold.Begin replaces the lifetime of the
    /// holds. A next type of None ends the chain.
    /// </summary>
    private void Complete(TutorialRun run)
    {
        run.Lifetime.End();
        _run = null;
        completion.Note(run.Type);
        tutorials.IsTutorialStarted = false;
        hold.End();
        completion.Follow(run.Tutorial);
        logger.LogInformation("The tutorial {Tutorial} is done.", run.Type);
        StartTutorial(run.Tutorial.NextTutorialType);
    }

    private void OnStopTutorialSignal(StopTutorialSignal signal)
    {
        // A signal with None stops whichever lesson is running, and another type only its own.
        if (_run is not { } run || (signal.TutorialType != TutorialTypeEnum.None && signal.TutorialType != run.Type)) return;
        logger.LogInformation("The tutorial {Tutorial} is stopped.", run.Type);
        run.Lifetime.End();
        // Must precede Abandon, which itself fires the end of an open dialogue. OnConversation
        // would otherwise take that for progress and go on with the lesson.
        _run = null;
        tutorials.IsTutorialStarted = false;
        signalBus.Fire<CloseAllWindowsSignal>();
        steps.Abandon(run);
        hold.End();
    }
}
