namespace Quenvell.Game;

/// <summary>The player wants to see the achievements.</summary>
public sealed class ShowAchievementsSignal;

/// <summary>The player has reached a score.</summary>
public sealed class AddPointsToLeaderboardSignal
{
    public LeaderboardTypeEnum LeaderboardType;

    public int Points;
}
