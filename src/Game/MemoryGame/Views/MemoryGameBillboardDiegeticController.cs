namespace Quenvell.MemoryGame.UI;

/// <summary>Lets the player in who stands at the memory floor, once he has been shown where it is.</summary>
public sealed class MemoryGameBillboardDiegeticController : QuestBillboardDiegetic
{
    [Content] private readonly Label _gamesLeft = null!;
    [Content] private readonly Button _enterButton = null!;

    private MemoryGameManager _memoryGame = null!;
    private TutorialManager _tutorials = null!;

    public void Init(MemoryGameManager memoryGame, TutorialManager tutorials) => (_memoryGame, _tutorials) = (memoryGame, tutorials);

    protected override void Created()
    {
        base.Created();
        _enterButton.Clicked += Hide;
        SignalBus.Subscribe<MemoryGameBillboardDiegeticToggleSignal>(OnToggle, Object.Lifetime);
    }

    protected override void Enabled()
    {
        SignalBus.Subscribe<MemoryGameChangeTicketValueSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    protected override void OnEnter(string uid)
    {
        if (_tutorials.IsTutorialDone(TutorialTypeEnum.ShowMemoryGamePrebuildTutorial)) base.OnEnter(uid);
    }

    private void Refresh() => _gamesLeft.Text = $"{_memoryGame.Tickets}";

    private void OnToggle(MemoryGameBillboardDiegeticToggleSignal signal)
    {
        if (signal.Enable) Show($"{Structure}");
        else Hide();
    }
}
