namespace Quenvell.Data;

/// <summary>Where the player stands.</summary>
public sealed class LeaderboardSaveData
{
    public string PlayerID = "";

    /// <summary>From 1; 0 until he has a score.</summary>
    public int PlayerRank;
}

/// <summary>What the player has once reached.</summary>
public sealed class LeaderboardScore
{
    public long Points;

    public DateTime Time;
}
