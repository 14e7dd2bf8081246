namespace Quenvell.MemoryGame;

/// <summary>Sells tickets. The first refill, which a lesson shows, is free.</summary>
public sealed class MemoryGameTicketHelper(MemoryGameManager memoryGame, MemoryGameSo settings, TutorialManager tutorials, ResourcesMediator wallet)
{
    public bool IsTutorialDone =>
        tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameWindowRefillEntriesTutorial)
        || tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameSummaryWindowRefillEntriesTutorial);

    /// <summary>Price of a refill in Skipits.</summary>
    public int Cost => IsTutorialDone ? settings.TicketCost : 0;

    /// <summary>What stands beside the number of tickets.</summary>
    public string Note => memoryGame.Tickets == 1 ? "game to play" : "games to play";

    /// <summary>"3 more for 1 Skipit". No others come, however long the player waits.</summary>
    public string TellRefill() => $"{settings.Tickets} more for {(Cost == 0 ? "free" : ResourceTexts.Tell(ResourceTypeEnum.Skipits, Cost))}";

    public void BuyTickets()
    {
        if (Cost == 0 || wallet.TryPay(ResourceTypeEnum.Skipits, Cost)) memoryGame.GiveTickets();
    }
}
