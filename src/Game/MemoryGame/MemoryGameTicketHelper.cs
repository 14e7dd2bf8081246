namespace Quenvell.MemoryGame;

/// <summary>Sells tickets. The first refill, which a lesson shows, is free.</summary>
public sealed class MemoryGameTicketHelper(MemoryGameManager memoryGame, MemoryGameSo settings, TutorialManager tutorials, ResourcesMediator wallet)
{
    public bool IsTutorialDone =>
        tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameWindowRefillEntriesTutorial)
        || tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameSummaryWindowRefillEntriesTutorial);

    /// <summary>Price of a refill in Skipits.</summary>
    public int Cost => IsTutorialDone ? settings.TicketCost : 0;

    public void BuyTickets()
    {
        if (Cost == 0 || wallet.TryPay(ResourceTypeEnum.Skipits, Cost)) memoryGame.GiveTickets();
    }
}
