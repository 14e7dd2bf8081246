namespace Quenvell.Data;

/// <summary>Settings of the treasure round in the memory game.</summary>
public sealed class TreasureGameSO
{
    public Dictionary<TreasureGameRewardType, TreasureGameRewardSO> Rewards { get; set; } = [];

    public int Rows { get; set; } = 3;

    public int Columns { get; set; } = 4;

    /// <summary>Seconds in which a tile turns.</summary>
    public float RotationSeconds { get; set; } = 1;

    /// <summary>Seconds between the last tile and the summary.</summary>
    public float CloseWindowAfter { get; set; } = 3;

    /// <summary>Number of tiles of one size that win its treasure.</summary>
    public int ClicksToWin { get; set; } = 3;

    public int StartGameEveryLevel { get; set; } = 4;
}

public sealed class TreasureGameRewardSO
{
    /// <summary>What the treasure holds. A small treasure pays only one of these resources.</summary>
    public Dictionary<ResourceTypeEnum, int> Rewards { get; set; } = [];

    /// <summary>Number of tiles that certainly hold this size, if there are enough tiles.</summary>
    public int SpawnQuantity { get; set; }
}
