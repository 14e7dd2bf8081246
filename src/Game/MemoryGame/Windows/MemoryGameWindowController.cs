namespace Quenvell.MemoryGame.UI;

/// <summary>Lets the player begin a run. The floor is loaded meanwhile, and taken away again if he does not play.</summary>
public sealed class MemoryGameWindowController : SceneComponent
{
    [Content] private readonly Label _entriesText = null!;
    [Content] private readonly Label _scoreText = null!;
    [Content] private readonly Button _playButton = null!;
    [Content] private readonly TicketPanel _skipItContainer = null!;

    private MemoryGameManager _memoryGame = null!;
    private SignalBus _signalBus = null!;
    private Scenes _scenes = null!;
    private bool _isPlayGameClicked;

    public void Init(MemoryGameManager memoryGame, SignalBus signalBus, Scenes scenes) => (_memoryGame, _signalBus, _scenes) = (memoryGame, signalBus, scenes);

    protected override void Created() => _playButton.Clicked += Play;

    protected override void Enabled()
    {
        _isPlayGameClicked = false;
        _signalBus.Subscribe<MemoryGameChangeTicketValueSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(_skipItContainer.Refresh, WhileEnabled);
        Refresh();
        _skipItContainer.Open(TutorialTypeEnum.MemoryGameWindowRefillEntriesTutorial, _signalBus);
        _signalBus.Fire(new MemoryGameSceneSignal { State = true });
    }

    protected override void Updated() => _playButton.Interactable = _memoryGame.Tickets > 0 && _scenes.IsLoaded(nameof(SceneTypeEnum.MemoryGame));

    protected override void Disabled()
    {
        if (!_isPlayGameClicked) _signalBus.Fire(new MemoryGameSceneSignal());
    }

    private void Refresh()
    {
        _entriesText.Text = $"{_memoryGame.Tickets}";
        _scoreText.Text = $"{_memoryGame.BestScore}";
        _skipItContainer.Refresh();
        Updated();
    }

    private void Play()
    {
        _isPlayGameClicked = _memoryGame.TakeTicket();
        if (!_isPlayGameClicked) return;
        _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.MemoryGameWindow });
        _signalBus.Fire<MemoryGameRequestStartSignal>();
    }
}
