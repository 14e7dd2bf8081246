namespace Quenvell.Data;

/// <summary>The treasure round of the memory game.</summary>
public sealed class TreasureGameSO
{
    /// <summary>One for each size.</summary>
    public Dictionary<TreasureGameRewardType, TreasureGameRewardSO> Rewards { get; set; } = [];

    public int Rows { get; set; } = 3;

    public int Columns { get; set; } = 4;

    /// <summary>For a tile to turn.</summary>
    public float RotationSeconds { get; set; } = 1;

    /// <summary>Seconds between the last tile and the prize.</summary>
    public float CloseWindowAfter { get; set; } = 3;

    /// <summary>So many tiles of one size win it.</summary>
    public int ClicksToWin { get; set; } = 3;

    public int StartGameEveryLevel { get; set; } = 4;
}

/// <summary>A size of treasure.</summary>
public sealed class TreasureGameRewardSO
{
    /// <summary>All of them; of a small treasure one, which grows with the player's level.</summary>
    public Dictionary<ResourceTypeEnum, int> Rewards { get; set; } = [];

    /// <summary>At least so many tiles have it, as long as there are enough.</summary>
    public int SpawnQuantity { get; set; }
}
