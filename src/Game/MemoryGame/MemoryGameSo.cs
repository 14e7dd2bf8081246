namespace Quenvell;

/// <summary>How the memory game is played and what it pays.</summary>
public sealed class MemoryGameSo
{
    /// <summary>For the first two levels; later ones pay a multiple.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];

    /// <summary>For the first win streak, the second, and so on.</summary>
    public List<StreakReward> WinStreakResources { get; set; } = [];

    /// <summary>Of the time bar while he may still look.</summary>
    public string PreparationTimeColor { get; set; } = "FFE07A F7A63A";

    public string DefaultTimeColor { get; set; } = "8FF0FF 2C9FE8";

    /// <summary>Seconds to tap, for each cell that a run begins with.</summary>
    public float ClickingTimePerCellMultiplier { get; set; } = 0.6f;

    /// <summary>Seconds to tap, for each cell by which the sequence is longer than that.</summary>
    public float ClickingTimePerFurtherCell { get; set; }

    /// <summary>Seconds to look, for each cell to remember.</summary>
    public float PreparationTimePerCellMultiplier { get; set; } = 0.7f;

    public int ExperiencePerCell { get; set; } = 1;

    /// <summary>Of the longest sequence.</summary>
    public int MaxCells { get; set; } = 12;

    public int WinStreakPerLevels { get; set; } = 5;

    public float CameraDistance { get; set; } = 120;

    /// <summary>As a part of that distance, where the first ways are shown.</summary>
    public float NearestCamera { get; set; } = 1;

    /// <summary>From this level on the camera is as far away as it goes.</summary>
    public int FarthestCameraLevel { get; set; } = 15;

    /// <summary>Where the first sequence starts.</summary>
    public Vector3 WorldStartingPoint { get; set; } = new(35f / 13, 0, 35f / 13);

    /// <summary>The pilot's size on the floor; 1 is as he flies.</summary>
    public float CharacterScale { get; set; } = 0.5f;

    public int InitializationStateDelayAfterZoom { get; set; } = 250;

    /// <summary>How much farther than the way between them the cells to remember may lie.</summary>
    public int DiagonalMaxTileOffset { get; set; } = -1;

    public int IncreaseCellEveryLevel { get; set; } = 3;

    /// <summary>Steps that stay free below the upper edge of the picture.</summary>
    public int EndingTileCellSpawnOffset { get; set; } = 5;

    public float RevealCellEvery { get; set; } = 0.25f;

    /// <summary>Who needs no more than this share of the time gets the rest as points.</summary>
    public float BonusPointsAppliedUnderPercentage { get; set; } = 0.5f;

    public int StartingCells { get; set; } = 3;

    public float DelayFall { get; set; } = 0.05f;

    public float FallingDownY { get; set; } = -30;

    public float FallingDownSeconds { get; set; } = 3;

    public float ZoomSeconds { get; set; } = 1;

    public int DelayResourceBurst { get; set; } = 200;

    /// <summary>How loud the clock is when there is no more time to look.</summary>
    public float TickingVolumeMaxFirstHalf { get; set; } = 0.5f;

    /// <summary>What the camera looks at, in steps from where he stands.</summary>
    public Vector2 CameraTileOffset { get; set; } = new(2, 2);

    public float CameraMovementDuration { get; set; } = 0.5f;

    public float PointsForCellClick { get; set; } = 1;

    /// <summary>The first time; each further one costs that much more.</summary>
    public int ReviveCost { get; set; } = 1;

    public int MaximumRevives { get; set; } = 3;

    /// <summary>As many come with a refill.</summary>
    public int Tickets { get; set; } = 3;

    /// <summary>In Skipits.</summary>
    public int TicketCost { get; set; } = 1;

    public float JumpDuration { get; set; } = 2;

    public float TimeBetweenJumps { get; set; }

    public sealed record StreakReward(ResourceTypeEnum ResourceType, int Amount);
}
