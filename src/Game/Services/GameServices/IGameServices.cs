namespace Quenvell.Game;

/// <summary>The platform that knows the player, what he has achieved and how he compares.</summary>
public interface IGameServices
{
    /// <param name="asks">It may ask the player for it.</param>
    Task<bool> SignIn(bool asks);

    void UnlockAchievement(AchievementsTypeEnum achievement);

    void ReportScore(LeaderboardTypeEnum leaderboard, long points);

    /// <summary>The best first.</summary>
    IReadOnlyList<LeaderboardScore> GetScores(LeaderboardTypeEnum leaderboard);

    void ShowAchievements();
}

public sealed record LeaderboardScore(long Points, DateTimeOffset Time);
