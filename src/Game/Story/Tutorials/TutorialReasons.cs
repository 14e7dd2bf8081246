namespace Quenvell.Game;

/// <summary>
/// Begins the lessons that are due: when the player enters the game, has learned something, was rewarded or comes to another layer.
/// One that was dropped because another ran, or that was cut short by the end of the game, so comes again.
/// </summary>
internal sealed class TutorialReasons(
    IEnumerable<ITutorialReason> reasons, IEnumerable<TutorialStart> starts, TutorialManager tutorials, TutorialReadiness readiness, WindowsModel windows, Scenes scenes,
    SignalBus signalBus, Lifetime lifetime, Waits waits)
    : IInitializable
{
    /// <summary>Time for whoever asks for a lesson himself, and for the player to breathe.</summary>
    private const double SecondsToWait = 0.6;

    private Lifetime _question = new();

    public void Initialize()
    {
        foreach (var start in starts) start.Join(signalBus, lifetime);
        signalBus.Subscribe<ChangeInputMapSignal>(OnInputMap, lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(AskSoon, lifetime);
        signalBus.Subscribe<MissionClaimSignal>(AskSoon, lifetime);
        signalBus.Subscribe<QuestFinishSignal>(AskSoon, lifetime);
        signalBus.Subscribe<WormholeAnimationEndSignal>(AskSoon, lifetime);
    }

    private void OnInputMap(ChangeInputMapSignal signal)
    {
        if (signal.InputMap == InputMapEnum.Game) AskSoon();
    }

    private void AskSoon()
    {
        _question.End();
        _question = new Lifetime();
        waits.Start(async () =>
        {
            var question = _question;
            await waits.Seconds(SecondsToWait, question);
            await waits.Until(() => !windows.CoversWorld && !scenes.IsLoaded(nameof(SceneTypeEnum.MemoryGame)), question); // Nobody is interrupted while he reads, claims or plays.
            Ask();
        });
    }

    private void Ask()
    {
        var due = reasons.SelectMany(static reason => reason.FindDue()).FirstOrDefault(type => type != TutorialTypeEnum.None && !tutorials.IsTutorialDone(type) && readiness.IsReady(type));
        if (!tutorials.IsTutorialStarted && due != TutorialTypeEnum.None) signalBus.Fire(new TutorialSignal(due));
    }
}
