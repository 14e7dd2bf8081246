namespace Quenvell.MemoryGame.UI;

/// <summary>Offers tickets when the player has none. The first time, a lesson explains the offer.</summary>
public sealed class TicketPanel : SceneComponent
{
    [Content] private readonly Label _offer = null!;
    [Content] private readonly PriceButton _buyTicketsButton = null!;

    [Service] private readonly MemoryGameManager _memoryGame = null!;
    [Service] private readonly MemoryGameTicketHelper _tickets = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>Shows the panel if the player has no ticket, and starts the lesson if it wasn't shown yet.</summary>
    public void Open(TutorialTypeEnum lesson)
    {
        Object.Active = _memoryGame.Tickets < 1;
        Refresh();
        if (Object.Active && !_tickets.IsTutorialDone) _signalBus.Fire(new TutorialSignal(lesson));
    }

    /// <summary>The panel stays visible after the purchase, so that nothing moves under the pointer.</summary>
    public void Refresh()
    {
        var isOffered = _memoryGame.Tickets < 1;
        _offer.Text = isOffered ? "Three more games" : "Three more games are yours";
        _buyTicketsButton.Object.Active = isOffered;
        _buyTicketsButton.Show(ResourceTypeEnum.Skipits, _tickets.Cost);
    }

    protected override void Created() => _buyTicketsButton.Clicked += _tickets.BuyTickets;
}
