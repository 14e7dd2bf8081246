namespace Quenvell.MemoryGame.UI;

/// <summary>Shows what a run has brought, and offers the next one. Who closes it leaves the memory game.</summary>
public sealed class MemoryGameSummaryWindowController : SceneComponent, IOpenedBy<MemoryGameOpenSummaryWindowSignal>
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _levelText = null!;
    [Content] private readonly Label _pointsText = null!;
    [Content] private readonly Label _bestScoreText = null!;
    [Content] private readonly Label _gamesLeftText = null!;
    [Content] private readonly Button _playAgainButton = null!;
    [Content] private readonly ItemList _rewardsContainer = null!;
    [Content] private readonly Label _nothingText = null!;
    [Content] private readonly TicketPanel _skipItContainer = null!;

    private MemoryGameManager _memoryGame = null!;
    private SignalBus _signalBus = null!;
    private bool _userClickedReplay;

    public void Init(MemoryGameManager memoryGame, SignalBus signalBus) => (_memoryGame, _signalBus) = (memoryGame, signalBus);

    public void Open(MemoryGameOpenSummaryWindowSignal signal)
    {
        var points = (int)signal.Points;
        if (signal.Points > _memoryGame.BestScore) _memoryGame.SetBestScore(points);
        _title.Text = signal.Level > 0 ? "Well remembered" : "Watch your step";
        _levelText.Text = $"Level: {signal.Level:00}";
        _pointsText.Text = $"Points: {points:00}";
        _bestScoreText.Text = $"BEST: {_memoryGame.BestScore:00}";
        _nothingText.Active = signal.Rewards.Count == 0;
        _rewardsContainer.Show<IconTextBox, KeyValuePair<ResourceTypeEnum, int>>([.. signal.Rewards], static (box, reward) => box.Show(reward.Key, NumberUtils.ToShortScale(reward.Value)));
    }

    protected override void Created() => _playAgainButton.Clicked += PlayAgain;

    protected override void Enabled()
    {
        _userClickedReplay = false;
        _signalBus.Subscribe<MemoryGameChangeTicketValueSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(_skipItContainer.Refresh, WhileEnabled);
        Refresh();
        _skipItContainer.Open(TutorialTypeEnum.MemoryGameSummaryWindowRefillEntriesTutorial, _signalBus);
    }

    protected override void Disabled()
    {
        if (!_userClickedReplay) _signalBus.Fire(new MemoryGameSceneSignal());
    }

    private void Refresh()
    {
        _gamesLeftText.Text = $"{_memoryGame.Tickets}";
        _playAgainButton.Interactable = _memoryGame.Tickets > 0;
        _skipItContainer.Refresh();
    }

    private void PlayAgain()
    {
        _userClickedReplay = _memoryGame.TakeTicket();
        if (!_userClickedReplay) return;
        _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.MemoryGameSummaryWindow });
        _signalBus.Fire<MemoryGameRequestStartSignal>();
    }
}
