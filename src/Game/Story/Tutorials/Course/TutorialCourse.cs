namespace Quenvell.Game;

/// <summary>Leads from step to step of a lesson, as the player hears, sees and does what each step is about.</summary>
internal sealed class TutorialCourse(
    TutorialReadiness readiness, TutorialSteps steps, TutorialWords words, ConversationInput conversation, WindowsModel windows, Scenes scenes,
    SignalBus signalBus, Waits waits, Lifetime lifetime) : IInitializable
{
    private Action<TutorialRun> _whenDone = null!;
    private bool _isTravelling;
    private bool _beganInWindow;
    private bool _speaksOfWorld;
    private TutorialRun? _waiting;

    /// <summary>The lesson that is over, but whose last words the player may still be reading.</summary>
    private TutorialRun? _last;

    public TutorialRun? Run { get; private set; }

    /// <summary>Whether the lesson pauses until the player is back from a journey, or from a window that they have opened.</summary>
    public bool IsWaiting => Run is not null && _waiting == Run;

    public void Initialize()
    {
        windows.AreExplainedSoon = () => Run is { HasMoreWords: true } run && !IsInOwnWindow(run);
        conversation.MustWait = () => _speaksOfWorld && Run is { IsTalking: true } && windows.CoversWorld;
        signalBus.Subscribe<GoToNextStepSignal>(GoOn, lifetime);
        signalBus.Subscribe<PlayerStorageUnloadSignal>(OnPlayerStorageUnloadSignal, lifetime);
        signalBus.Subscribe<MissionCompleteSignal>(OnMissionComplete, lifetime);
        signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);
        signalBus.Subscribe<TutorialStepCompleteSignal>(OnTutorialStepCompleteSignal, lifetime);
        signalBus.Subscribe<WormholeSignal>(() => _isTravelling = true, lifetime);
        signalBus.Subscribe<WormholeAnimationEndSignal>(OnTravelled, lifetime);
    }

    public void Begin(TutorialRun run, Action<TutorialRun> whenDone)
    {
        (Run, _whenDone, _last) = (run, whenDone, null);
        _beganInWindow = windows.CoversWorld;
        waits.Start(() => BeginWhenSeen(run));
    }

    /// <summary>Takes the lesson off the screen.</summary>
    /// <returns>Whether the player has already heard the rest of the lesson.</returns>
    public bool Leave(TutorialRun run, bool keepsWindows)
    {
        End(run);
        if (!keepsWindows && !IsInOwnWindow(run)) signalBus.Fire<CloseAllWindowsSignal>();
        words.Abandon(run);
        return words.IsHeard(run);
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
        if (_waiting == run) return;
        if (IsElsewhere(run))
        {
            _waiting = run;
            waits.Start(() => GoOnWithPlayer(run));
            return;
        }

        do
        {
            if (run.TakeStep()) continue;
            Complete(run);
            return;
        }
        while (!readiness.MakesSense(run.Step));
        _speaksOfWorld = !windows.CoversWorld;
        if (!steps.Begin(run)) words.Show(run);
    }

    /// <summary>What was said in another layer doesn't fit here.</summary>
    private void OnTravelled()
    {
        _isTravelling = false;
        if (_last is { } run) words.EndTalk(run);
    }

    private bool IsElsewhere(TutorialRun run) => _isTravelling || IsInOwnWindow(run);

    /// <summary>Whether the player has opened a window themselves, before the lesson has highlighted anything.</summary>
    private bool IsInOwnWindow(TutorialRun run) => windows.CoversWorld && !_beganInWindow && !run.HasLit;

    private async Task GoOnWithPlayer(TutorialRun run)
    {
        await waits.Until(() => !IsElsewhere(run), run.Lifetime);
        _waiting = null;
        NextStep(run);
    }

    /// <summary>Late reports are ignored if no lesson is running.</summary>
    private void GoOn()
    {
        if (Run is { HasBegun: true } run) NextStep(run);
    }

    private void OnPlayerStorageUnloadSignal()
    {
        if (Run?.Step.TutorialStepCustomActionType == TutorialStepCustomActionTypeEnum.FirstUnloadToInitialSingularity) GoOn();
    }

    private void OnMissionComplete()
    {
        if (Run is not { HasBegun: true } run || readiness.MakesSense(run.Step)) return;
        if (run.IsTalking)
        {
            words.EndTalk(run);
        }
        else if (run.Step.IsWaitingForAction)
        {
            steps.EndTask();
            NextStep(run);
        }
    }

    /// <summary>After its dialogue a step goes on with what it highlights. The last dialogue ends the lesson.</summary>
    private void OnConversation(UICharacterConversationSignal signal)
    {
        if (signal.ModifyConversationState != ModifyConversationStateEnum.EndConversation) return;
        _last = null;
        if (Run is not { IsTalking: true } run) return;
        run.IsTalking = false;
        if (run.IsLastStep) Complete(run);
        else if ((!run.Step.BlockInput || !steps.Begin(run)) && !words.Highlight(run)) NextStep(run);
    }

    private void OnTutorialStepCompleteSignal(TutorialStepCompleteSignal signal)
    {
        if (Run is not { HasBegun: true } run) return;
        if (signal.TutorialStepType == TutorialStepTypeEnum.Highlight) words.EndHighlight(run, signal.IsPressed);
        if (!words.Highlight(run)) NextStep(run);
    }

    private void Complete(TutorialRun run)
    {
        End(run);
        _last = conversation.IsTalking ? run : null;
        _whenDone(run);
    }

    private void End(TutorialRun run)
    {
        Run = null;
        run.Lifetime.End();
    }
}
