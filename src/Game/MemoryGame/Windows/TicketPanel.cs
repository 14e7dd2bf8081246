namespace Quenvell.MemoryGame.UI;

/// <summary>Offers tickets while the player has none. The first time, a lesson explains the offer.</summary>
public sealed class TicketPanel : SceneComponent
{
    [Content] private readonly PriceButton _buyTicketsButton = null!;

    [Service] private readonly MemoryGameManager _memoryGame = null!;
    [Service] private readonly MemoryGameTicketHelper _tickets = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>Starts the lesson if it is due.</summary>
    public void Open(TutorialTypeEnum lesson)
    {
        Refresh();
        if (Object.Active && !_tickets.IsTutorialDone) _signalBus.Fire(new TutorialSignal(lesson));
    }

    public void Refresh()
    {
        Object.Active = _memoryGame.Tickets < 1;
        _buyTicketsButton.Show(ResourceTypeEnum.Skipits, _tickets.Cost);
    }

    protected override void Created() => _buyTicketsButton.Clicked += _tickets.BuyTickets;
}
