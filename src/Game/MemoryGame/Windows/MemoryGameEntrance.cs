namespace Quenvell.MemoryGame.UI;

/// <summary>A window from which a run can start. Closing it without starting one leaves the memory game.</summary>
public abstract class MemoryGameEntrance : SceneComponent
{
    [Content] private readonly TicketPanel _skipItContainer = null!;

    private bool _isPlaying;

    protected MemoryGameManager MemoryGame { get; private set; } = null!;

    protected SignalBus SignalBus { get; private set; } = null!;

    /// <summary>The lesson about buying tickets, which is shown when the player first has none.</summary>
    protected abstract TutorialTypeEnum RefillLesson { get; }

    public void Init(MemoryGameManager memoryGame, SignalBus signalBus) => (MemoryGame, SignalBus) = (memoryGame, signalBus);

    protected override void Enabled()
    {
        _isPlaying = false;
        SignalBus.Subscribe<MemoryGameChangeTicketValueSignal>(Refresh, WhileEnabled);
        SignalBus.Subscribe<UpdateResourceViewsSignal>(_skipItContainer.Refresh, WhileEnabled);
        Refresh();
        _skipItContainer.Open(RefillLesson);
    }

    protected override void Disabled()
    {
        if (!_isPlaying) SignalBus.Fire<MemoryGameSceneSignal>();
    }

    /// <summary>Called when the number of tickets has changed.</summary>
    protected virtual void Refresh() => _skipItContainer.Refresh();

    protected void Play()
    {
        _isPlaying = MemoryGame.TakeTicket();
        if (!_isPlaying) return;
        SignalBus.Fire(WindowSignal.Close(Object.Get<Window>()!.WindowType));
        SignalBus.Fire<MemoryGameRequestStartSignal>();
    }
}
