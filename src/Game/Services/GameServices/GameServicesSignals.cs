namespace Quenvell.Game;

/// <summary>The player is signed in.</summary>
public sealed class AccountAuthenticationSuccessSignal;

/// <summary>The player wants to sign in.</summary>
public sealed class ManualAccountAuthenticationSignal;

/// <summary>The player wants to see the achievements.</summary>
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
