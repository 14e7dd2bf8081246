/*
 * Keeps the tickets and the best score in the save and announces each change by a signal. Taking a
 * ticket and starting a run are separate steps: TakeTicket only pays, and the request signal
 * starts the run without looking at the tickets.
 */
namespace Quenvell.MemoryGame;

/// <summary>Keeps the player's tickets and best score, and starts runs.</summary>
public sealed class MemoryGameManager(
    MemoryGameSo settings, FirebaseManager firebaseManager, SignalBus signalBus, Lifetime lifetime, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.MemoryGame, SaveKeysEnum.MemoryGameManager), IInitializable
{
    [SaveField] private int _tickets = 3;
    [SaveField] private int _bestScore;

    public int Tickets => _tickets;

    public int BestScore => _bestScore;

    public void Initialize()
    {
        // Loads first, so that no request is handled with the start values.
        LoadFields();
        signalBus.Subscribe<MemoryGameRequestStartSignal>(StartGame, lifetime);
    }

    /// <summary>Spends a ticket on a run. Returns false if the player has none.</summary>
    public bool TakeTicket()
    {
        if (_tickets < 1) return false;
        ChangeTickets(-1);
        return true;
    }

    public void GiveTickets() => ChangeTickets(settings.Tickets);

    /// <summary>
    /// Does not compare with the old score, so callers must pass only a better one. It is written
    /// at once, unlike the tickets.
    /// </summary>
    public void SetBestScore(int score)
    {
        _bestScore = score;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new AddPointsToLeaderboardSignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard, Points = score });
    }

    private void ChangeTickets(int change)
    {
        _tickets += change;
        SaveFields(forceImmediateWrite: false);
        // Fired after the change, so listeners that read Tickets get the new number.
        signalBus.Fire<MemoryGameChangeTicketValueSignal>();
    }

    private void StartGame()
    {
        signalBus.Fire(new MemoryGameChangeStateSignal { MemoryGameState = MemoryGameStateEnum.Initialize });
        firebaseManager.LogEvent(FirebaseAnalyticsEventsKeys.StartMemoryGame);
    }
}
