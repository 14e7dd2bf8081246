namespace Quenvell.MemoryGame;

/// <summary>Sells tickets. The first refill, which a lesson shows, is free.</summary>
public sealed class MemoryGameTicketHelper(MemoryGameManager memoryGame, MemoryGameSo settings, TutorialManager tutorials, ResourcesMediator resourcesMediator)
{
    public bool IsTutorialDone =>
        tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameWindowRefillEntriesTutorial)
        || tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameSummaryWindowRefillEntriesTutorial);

    /// <summary>Price of a refill in Skipits.</summary>
    public int Cost => IsTutorialDone ? settings.TicketCost : 0;

    public void BuyTickets()
    {
        if (Cost == 0 || resourcesMediator.TryPay(ResourceTypeEnum.Skipits, Cost)) memoryGame.GiveTickets();
    }
}
