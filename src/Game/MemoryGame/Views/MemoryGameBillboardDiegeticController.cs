namespace Quenvell.MemoryGame.UI;

/// <summary>The billboard at the memory floor, from which the player enters the memory game. It appears only after the lesson has shown the floor.</summary>
public sealed class MemoryGameBillboardDiegeticController : QuestBillboardDiegetic
{
    [Content] private readonly Label _gamesLeft = null!;
    [Content] private readonly Label _gamesNote = null!;
    [Content] private readonly Button _enterButton = null!;

    [Service] private readonly MemoryGameManager _memoryGame = null!;
    [Service] private readonly MemoryGameTicketHelper _tickets = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly Waits _waits = null!;

    private bool _isThere;

    protected override void Created()
    {
        base.Created();
        _enterButton.Clicked += () => _waits.Start(LetDecide);
        SignalBus.Subscribe<MemoryGameBillboardDiegeticToggleSignal>(OnToggle, Object.Lifetime);
    }

    protected override void Enabled()
    {
        SignalBus.Subscribe<MemoryGameChangeTicketValueSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    protected override void OnEnter(string uid)
    {
        _isThere = true;
        if (_tutorials.IsTutorialDone(TutorialTypeEnum.ShowMemoryGamePrebuildTutorial)) base.OnEnter(uid);
    }

    protected override void OnExit(string uid)
    {
        _isThere = false;
        base.OnExit(uid);
    }

    /// <summary>Shows the billboard again if the player closes the window without playing.</summary>
    private async Task LetDecide()
    {
        Hide();
        await _waits.NextTick(Object.Lifetime);
        await _waits.Until(() => !_windows.HidesWorld, Object.Lifetime);
        if (_isThere) Show($"{Structure}");
    }

    private void Refresh()
    {
        _gamesLeft.Text = $"{_memoryGame.Tickets}";
        _gamesNote.Text = _memoryGame.Tickets > 0 ? _tickets.Note : _tickets.TellRefill();
    }

    private void OnToggle(MemoryGameBillboardDiegeticToggleSignal signal)
    {
        if (signal.Enable) Show($"{Structure}");
        else Hide();
    }
}
