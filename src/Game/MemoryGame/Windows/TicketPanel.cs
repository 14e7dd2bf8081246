namespace Quenvell.MemoryGame.UI;

/// <summary>Offers more tickets to who has none. The first time a lesson shows it.</summary>
public sealed class TicketPanel : SceneComponent
{
    [Content] private readonly PriceButton _buyTicketsButton = null!;

    private MemoryGameManager _memoryGame = null!;
    private MemoryGameTicketHelper _tickets = null!;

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
        _buyTicketsButton.Show(ResourceTypeEnum.Skipits, _tickets.Cost);
    }

    protected override void Created() => _buyTicketsButton.Clicked += _tickets.BuyTickets;
}
