namespace Quenvell.MemoryGame.UI;

/// <summary>The billboard at the memory floor, from which the player enters the memory game. It appears only after the lesson has shown the floor.</summary>
public sealed class MemoryGameBillboardDiegeticController : QuestBillboardDiegetic
{
    [Content] private readonly Label _gamesLeft = null!;

    [Service] private readonly MemoryGameManager _memoryGame = null!;
    [Service] private readonly TutorialManager _tutorials = null!;

    protected override void Created()
    {
        base.Created();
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
