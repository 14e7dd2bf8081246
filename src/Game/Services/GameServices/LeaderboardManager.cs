using System.Globalization;

namespace Quenvell.Game;

/// <summary>Hands scores on while the player is signed in, and shows them in the ranking of their game.</summary>
public sealed class LeaderboardManager(
    IGameServices services, AccountManager account, LeaderboardMediator mediator, TimeProvider clock, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public bool IsAuthenticated => account.IsInitialized;

    public void Initialize()
    {
        mediator.LeaderboardRequested = (leaderboard, _) => IsAuthenticated ? GetScores(leaderboard) : null;
        signalBus.Subscribe<AddPointsToLeaderboardSignal>(OnAddPoints, lifetime);
        signalBus.Subscribe<ShowLeaderboardsUISignal>(OnShow, lifetime);
    }

    /// <summary>Each of the player's best runs, by its day. Their ids keep runs with as many points in order.</summary>
    private RankingRecord[]? GetScores(LeaderboardTypeEnum leaderboard)
    {
        var scores = services.GetScores(leaderboard);
        return scores.Count == 0 ? null : [.. scores.Select((score, i) =>
            new RankingRecord(i == 0 ? MemoryGameRanking.Player : $"{MemoryGameRanking.Player}{i:00}", score.Points, i + 1, $"You, {DayOf(score)}"))];
    }

    private string DayOf(LeaderboardScore score) =>
        TimeZoneInfo.ConvertTime(score.Time, clock.LocalTimeZone).ToString("d MMM yyyy", CultureInfo.InvariantCulture);

    private void OnAddPoints(AddPointsToLeaderboardSignal signal)
    {
        if (IsAuthenticated) services.ReportScore(signal.LeaderboardType, signal.Points);
    }

    private void OnShow(ShowLeaderboardsUISignal signal)
    {
        if (IsAuthenticated && signal.LeaderboardType == LeaderboardTypeEnum.MemoryGameLeaderboard)
            signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.MemoryGameRankingWindow, State = true });
    }
}
