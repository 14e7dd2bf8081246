namespace Quenvell.MemoryGame;

/// <summary>Keeps the player's tickets and his best score, and starts his runs.</summary>
public sealed class MemoryGameManager(
    MemoryGameSo settings, FirebaseManager firebaseManager, LeaderboardMediator leaderboards, SignalBus signalBus, Lifetime lifetime, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.MemoryGame, SaveKeysEnum.MemoryGameManager), IInitializable
{
    [SaveField] private int _tickets = 3;
    [SaveField] private int _bestScore;
    [SaveField] private int _bestLevel;

    public int Tickets => _tickets;

    public int BestScore => _bestScore;

    /// <summary>The highest that he has passed. 0 for who has not been there since it is kept.</summary>
    public int BestLevel => _bestLevel;

    /// <summary>His best score when the latest run began. 0 for who has none.</summary>
    public int ScoreToBeat { get; private set; }

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<AccountAuthenticationSuccessSignal>(RankBest, lifetime);
        signalBus.Subscribe<MemoryGameRequestStartSignal>(StartGame, lifetime);
        signalBus.Subscribe<MemoryGameUIUpdateLevelSignal>(OnLevel, lifetime);
        signalBus.Subscribe<MemoryGameUIUpdatePointsSignal>(OnPoints, lifetime);
    }

    /// <summary>Spends a ticket on a run. Without one there is none.</summary>
    public bool TakeTicket()
    {
        if (_tickets < 1) return false;
        ChangeTickets(-1);
        return true;
    }

    public void GiveTickets() => ChangeTickets(settings.Tickets);

    public void SetBestScore(int score)
    {
        _bestScore = score;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new AddPointsToLeaderboardSignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard, Points = score });
    }

    /// <summary>Whoever closed the game in his best run has never seen its end.</summary>
    private void RankBest()
    {
        if (_bestScore > 0 && leaderboards.GetLeaderboard().All(run => run.Points < _bestScore)) SetBestScore(_bestScore);
    }

    private void ChangeTickets(int change)
    {
        _tickets += change;
        SaveFields(forceImmediateWrite: false);
        signalBus.Fire<MemoryGameChangeTicketValueSignal>();
    }

    private void OnLevel(MemoryGameUIUpdateLevelSignal signal)
    {
        if (signal.Level <= _bestLevel) return;
        _bestLevel = signal.Level;
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>A record is his from the moment in which he reads of it, however the run ends. The ranking hears of it once, at that end.</summary>
    private void OnPoints(MemoryGameUIUpdatePointsSignal signal)
    {
        if (ScoreToBeat == 0 || (int)signal.Points <= _bestScore) return;
        _bestScore = (int)signal.Points;
        SaveFields(forceImmediateWrite: true);
    }

    private void StartGame()
    {
        ScoreToBeat = _bestScore;
        signalBus.Fire(new MemoryGameChangeStateSignal { MemoryGameState = MemoryGameStateEnum.Initialize });
        firebaseManager.LogEvent(FirebaseAnalyticsEventsKeys.StartMemoryGame);
    }
}
