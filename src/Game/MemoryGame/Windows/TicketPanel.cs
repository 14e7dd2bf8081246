namespace Quenvell.MemoryGame.UI;

/// <summary>Offers more tickets to who has none. The first time a lesson shows it.</summary>
public sealed class TicketPanel : SceneComponent
{
    /// <summary>By so much its window is lower while there is nothing to offer.</summary>
    private const float Room = 84;

    [Content] private readonly PriceButton _buyTicketsButton = null!;

    private MemoryGameManager _memoryGame = null!;
    private MemoryGameTicketHelper _tickets = null!;
    private float _windowHeight;

    public void Init(MemoryGameManager memoryGame, MemoryGameTicketHelper tickets) => (_memoryGame, _tickets) = (memoryGame, tickets);

    /// <summary>Asks for the lesson when it is due, and shows the panel while there is no ticket.</summary>
    public void Open(TutorialTypeEnum lesson, SignalBus signalBus)
    {
        Refresh();
        if (Object.Active && !_tickets.IsTutorialDone) signalBus.Fire(new TutorialSignal(lesson));
    }

    public void Refresh()
    {
        Object.Active = _memoryGame.Tickets < 1;
        var window = (Widget)Object.Parent!;
        if (_windowHeight == 0) _windowHeight = window.Height;
        window.Height = Object.Active ? _windowHeight : _windowHeight - Room;
        _buyTicketsButton.Show(ResourceTypeEnum.Skipits, _tickets.Cost);
    }

    protected override void Created() => _buyTicketsButton.Clicked += _tickets.BuyTickets;
}
