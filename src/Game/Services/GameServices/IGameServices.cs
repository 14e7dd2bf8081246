namespace Quenvell.Game;

/// <summary>The platform that knows the player, what he has achieved and how he compares.</summary>
public interface IGameServices
{
    /// <param name="asks">It may ask the player for it.</param>
    Task<bool> SignIn(bool asks);

    void UnlockAchievement(AchievementsTypeEnum achievement);

    void ReportScore(LeaderboardTypeEnum leaderboard, long points);

    void ShowAchievements();

    void ShowLeaderboard(LeaderboardTypeEnum leaderboard);
}
