namespace Quenvell.Data;

/// <summary>The player's place in the leaderboard.</summary>
public sealed class LeaderboardSaveData
{
    public string PlayerID = "";

    /// <summary>Counted from 1, or 0 without a score.</summary>
    public int PlayerRank;
}

/// <summary>A score and the time at which the player reached it.</summary>
public sealed class LeaderboardScore
{
    public long Points;

    public DateTime Time;
}
