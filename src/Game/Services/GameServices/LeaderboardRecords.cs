namespace Quenvell.Data;

/// <summary>The player's place on the leaderboard.</summary>
public sealed class LeaderboardSaveData
{
    public string PlayerID = "";

    public int PlayerRank;
}
