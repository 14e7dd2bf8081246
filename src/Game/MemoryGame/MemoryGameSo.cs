namespace Quenvell;

/// <summary>The rules of the memory game and its rewards.</summary>
public sealed class MemoryGameSo
{
    /// <summary>The reward for each of the first two levels. Later levels pay a multiple of it.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];

    public List<StreakReward> WinStreakResources { get; set; } = [];

    /// <summary>Gradient of the time bar while the player may look at the cells.</summary>
    public string PreparationTimeColor { get; set; } = "FFE07A F7A63A";

    public string DefaultTimeColor { get; set; } = "8FF0FF 2C9FE8";

    /// <summary>Seconds for tapping, for each cell of the run's first sequence.</summary>
    public float ClickingTimePerCellMultiplier { get; set; } = 0.6f;

    /// <summary>Seconds for looking, for each cell to remember.</summary>
    public float PreparationTimePerCellMultiplier { get; set; } = 0.7f;

    public int ExperiencePerCell { get; set; } = 1;

    /// <summary>Length of the longest sequence.</summary>
    public int MaxCells { get; set; } = 12;

    public int WinStreakPerLevels { get; set; } = 5;

    public float CameraDistance { get; set; } = 120;

    public Vector3 WorldStartingPoint { get; set; } = new(35f / 13, 0, 35f / 13);

    /// <summary>Scale of the pilot on the floor. 1 is the size in the world.</summary>
    public float CharacterScale { get; set; } = 0.5f;

    public int InitializationStateDelayAfterZoom { get; set; } = 250;

    /// <summary>Steps along both axes by which the cells to remember may lie beyond the end of the floor. Negative values keep them before it.</summary>
    public int DiagonalMaxTileOffset { get; set; } = -1;

    public int IncreaseCellEveryLevel { get; set; } = 3;

    /// <summary>Steps that stay free of cells below the upper edge of the picture.</summary>
    public int EndingTileCellSpawnOffset { get; set; } = 5;

    public float RevealCellEvery { get; set; } = 0.25f;

    /// <summary>A player who needs no more than this share of the time gets the remaining seconds as points.</summary>
    public float BonusPointsAppliedUnderPercentage { get; set; } = 0.5f;

    public int StartingCells { get; set; } = 3;

    public float DelayFall { get; set; } = 0.05f;

    public float FallingDownY { get; set; } = -30;

    public float FallingDownSeconds { get; set; } = 3;

    public float ZoomSeconds { get; set; } = 1;

    public int DelayResourceBurst { get; set; } = 200;

    /// <summary>Volume of the ticking clock when the time for looking ends. While the player taps, the volume rises from there.</summary>
    public float TickingVolumeMaxFirstHalf { get; set; } = 0.5f;

    /// <summary>The point that the camera looks at, in steps from the pilot's cell.</summary>
    public Vector2 CameraTileOffset { get; set; } = new(2, 2);

    public float CameraMovementDuration { get; set; } = 0.5f;

    public float PointsForCellClick { get; set; } = 1;

    /// <summary>Price of the first revive of a run. Each further one costs this much more.</summary>
    public int ReviveCost { get; set; } = 1;

    public int MaximumRevives { get; set; } = 3;

    /// <summary>Number of tickets in a refill.</summary>
    public int Tickets { get; set; } = 3;

    /// <summary>Price of a refill in Skipits.</summary>
    public int TicketCost { get; set; } = 1;

    public float JumpDuration { get; set; } = 2;

    public float TimeBetweenJumps { get; set; }

    public sealed record StreakReward(ResourceTypeEnum ResourceType, int Amount);
}
