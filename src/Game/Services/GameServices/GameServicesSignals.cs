namespace Quenvell.Game;

public sealed class AccountAuthenticationSuccessSignal;

public sealed class ManualAccountAuthenticationSignal;

public sealed class ShowAchievementsSignal;

/// <summary>The player has reached a score.</summary>
public sealed class AddPointsToLeaderboardSignal
{
    public LeaderboardTypeEnum LeaderboardType;

    public long Points;
}

/// <summary>The player wants to see the best scores.</summary>
public sealed class ShowLeaderboardsUISignal
{
    public LeaderboardTypeEnum LeaderboardType;
}
