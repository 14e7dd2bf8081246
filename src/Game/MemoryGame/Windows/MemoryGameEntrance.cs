namespace Quenvell.MemoryGame.UI;

/// <summary>A window from which a run can start. Closing it without starting one leaves the memory game.</summary>
public abstract class MemoryGameEntrance : SceneComponent
{
    [Content] private readonly TicketPanel _skipItContainer = null!;

    [Service] private readonly FeatureScenes _scenes = null!;

    private bool _isPlaying;

    [field: Service] protected MemoryGameManager MemoryGame { get; } = null!;

    [field: Service] protected SignalBus SignalBus { get; } = null!;

    /// <summary>The lesson about buying tickets, which is shown when the player first has none.</summary>
    protected abstract TutorialTypeEnum RefillLesson { get; }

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

    /// <summary>Starts a run. The window may be open before its floor is there.</summary>
    protected void Play()
    {
        _isPlaying = !_scenes.AreSwitching && MemoryGame.TakeTicket();
        if (!_isPlaying) return;
        SignalBus.Fire(WindowSignal.Close(Object.Get<Window>()!.WindowType));
        SignalBus.Fire<MemoryGameRequestStartSignal>();
    }
}
