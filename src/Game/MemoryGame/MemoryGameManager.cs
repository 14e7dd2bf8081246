namespace Quenvell.MemoryGame;

/// <summary>Keeps the player's tickets and best score, and starts runs.</summary>
public sealed class MemoryGameManager(
    MemoryGameSo settings, FirebaseManager firebaseManager, LeaderboardMediator leaderboards, SignalBus signalBus, Lifetime lifetime, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.MemoryGame, SaveKeysEnum.MemoryGameManager), IInitializable
{
    [SaveField] private int _tickets = 3;
    [SaveField] private int _bestScore;
    [SaveField] private int _bestLevel;

    public int Tickets => _tickets;

    public int BestScore => _bestScore;

    /// <summary>The highest level that the player has passed. Saves from before this was recorded begin with 0.</summary>
    public int BestLevel => _bestLevel;

    /// <summary>The best score when the latest run began, or 0 if there was none.</summary>
    public int ScoreToBeat { get; private set; }

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<AccountAuthenticationSuccessSignal>(RankBest, lifetime);
        signalBus.Subscribe<MemoryGameRequestStartSignal>(StartGame, lifetime);
        signalBus.Subscribe<MemoryGameUIUpdateLevelSignal>(OnLevel, lifetime);
        signalBus.Subscribe<MemoryGameUIUpdatePointsSignal>(OnPoints, lifetime);
    }

    /// <summary>Spends a ticket on a run. Returns false if the player has none.</summary>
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

    /// <summary>Submits the best score again if the leaderboard lacks it, since a run that is cut off by closing the game never submits its score.</summary>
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

    /// <summary>Saves a new record at once, however the run ends. The leaderboard gets it only at the end of the run.</summary>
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
