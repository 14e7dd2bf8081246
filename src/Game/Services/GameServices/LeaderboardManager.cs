namespace Quenvell.Game;

/// <summary>Keeps the player's best scores in the memory game while they are signed in, and opens the ranking.</summary>
public sealed class LeaderboardManager(
    SaveManager saveManager, AccountManager account, TimeProvider clock, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.LeaderboardManager), IInitializable
{
    private const int MostScores = 10;

    /// <summary>The best score is first.</summary>
    [SaveField] private List<LeaderboardScore> _listScore = [];
    [SaveField] private LeaderboardSaveData _leaderboardSaveData = new();

    public bool IsAuthenticated => account.IsInitialized;

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<AddPointsToLeaderboardSignal>(OnAddPoints, lifetime);
        signalBus.Subscribe<ShowLeaderboardsUISignal>(OnShow, lifetime);
    }

    /// <summary>
    /// The player's best runs, with the best one first. Empty while the player is not signed in or has no score. The newest run is the player's own entry.
    /// </summary>
    public IReadOnlyList<RankingRecord> GetLeaderboard()
    {
        if (!IsAuthenticated) return [];
        var newest = _listScore.MaxBy(static score => score.Time);
        return [.. _listScore.Select((score, place) => RecordOf(score, place, score == newest))];
    }

    /// <summary>An entry is named after the day of the run. The ids keep entries with equal points in order.</summary>
    private RankingRecord RecordOf(LeaderboardScore score, int place, bool isNewest) => new(
        isNewest ? MemoryGameRanking.Player : $"{MemoryGameRanking.Player}{place:00}", score.Points, place + 1,
        $"You, {clock.TellDay(new DateTimeOffset(score.Time, TimeSpan.Zero))}");

    private void OnAddPoints(AddPointsToLeaderboardSignal signal)
    {
        if (!IsAuthenticated || signal.LeaderboardType != LeaderboardTypeEnum.MemoryGameLeaderboard) return;
        var place = _listScore.FindIndex(score => score.Points <= signal.Points);
        _listScore.Insert(place < 0 ? _listScore.Count : place, new LeaderboardScore { Points = signal.Points, Time = clock.GetUtcNow().UtcDateTime });
        if (_listScore.Count > MostScores) _listScore.RemoveAt(MostScores);
        _leaderboardSaveData.PlayerID = MemoryGameRanking.Player;
        _leaderboardSaveData.PlayerRank = 1;
        SaveFields(forceImmediateWrite: false);
    }

    private void OnShow(ShowLeaderboardsUISignal signal)
    {
        if (IsAuthenticated && signal.LeaderboardType == LeaderboardTypeEnum.MemoryGameLeaderboard)
            signalBus.Fire(WindowSignal.Open(WindowTypeEnum.MemoryGameRankingWindow));
    }
}
