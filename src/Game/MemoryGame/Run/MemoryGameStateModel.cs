namespace Quenvell.MemoryGame;

/// <summary>How far a run is, and the floor that it is played on.</summary>
public sealed class MemoryGameStateModel(GameTime time)
{
    /// <summary>From one cell to the next.</summary>
    public const float GridOffset = 70f / 13;

    private readonly Dictionary<Vector2Int, CellController> _positionToCell = [];

    public List<CellController> Cells { get; private set; } = [];

    /// <summary>Those of the sequence before, which are on their way out.</summary>
    public List<CellController> FormerCells { get; private set; } = [];

    /// <summary>The cells to tap, in their order.</summary>
    public List<CellController> Sequence { get; } = [];

    /// <summary>Where he stands when a sequence starts.</summary>
    public Vector3 WorldStartingPoint { get; set; }

    public int CellsToGenerate { get; private set; }

    /// <summary>Sequences that were walked to their end in this run.</summary>
    public int Level { get; set; }

    public float Points { get; set; }

    /// <summary>Seconds that he did not need to look: he may tap so much longer.</summary>
    public float BonusTimeFromPreparation { get; set; }

    public CellController? IncorrectCellControllerClicked { get; set; }

    public MemoryGameLossReasonEnum LossReason =>
        IncorrectCellControllerClicked is null ? MemoryGameLossReasonEnum.Timeout : MemoryGameLossReasonEnum.WrongCell;

    /// <summary>Cells of the sequence that he has tapped.</summary>
    public int ClickedCellIndex { get; set; }

    /// <summary>How often he can still be brought back in this run.</summary>
    public int MaximumRevives { get; set; }

    public Dictionary<ResourceTypeEnum, int> RewardsCollected { get; private set; } = [];

    /// <summary>The cell on which he stands.</summary>
    public CellController? CentralCell => _positionToCell.GetValueOrDefault(default);

    public Vector3 ToWorldPosition(Vector2 cell) => WorldStartingPoint with { Y = 0 } + GridOffset * new Vector3(cell.X, 0, cell.Y);

    public Vector3 ToWorldPosition(Vector2Int cell) => ToWorldPosition(new Vector2(cell.X, cell.Y));

    /// <summary>A new cell, or null where there is one.</summary>
    public CellController? AddCell(Vector2Int place, CellTypeEnum type, int sequenceIndex = 0)
    {
        if (_positionToCell.ContainsKey(place)) return null;
        var cell = new CellController(time, place, ToWorldPosition(place), type, sequenceIndex);
        _positionToCell[place] = cell;
        Cells.Add(cell);
        if (type == CellTypeEnum.Correct) Sequence.Add(cell);
        return cell;
    }

    /// <summary>Lets cells be tapped or not. The one that he stands on never can be.</summary>
    public void SetUserInput(bool isAllowed)
    {
        foreach (var cell in Cells) cell.Clickable = isAllowed && cell.CellType != CellTypeEnum.StartingPoint;
    }

    /// <summary>Now it is the player's turn.</summary>
    public void WakeFloor()
    {
        foreach (var cell in Cells) cell.Wake();
    }

    /// <summary>The player has found the whole way: a wave runs over the floor from its end.</summary>
    public void Cheer()
    {
        foreach (var cell in Cells) cell.Cheer(Vector3.Distance(cell.Position, Sequence[^1].Position) / GridOffset);
    }

    /// <summary>The pilot comes down: that cell of the way lights up, and the glass around it swings.</summary>
    public void Land(Vector3 place)
    {
        foreach (var cell in Cells)
        {
            if (cell.Position != place) cell.Shake(Vector3.Distance(cell.Position, place) / GridOffset);
            else if (cell.CellType == CellTypeEnum.Correct) cell.Land();
        }
    }

    public void ClearSequenceData()
    {
        foreach (var cell in Cells) cell.Leave();
        (FormerCells, Cells) = (Cells, []);
        Sequence.Clear();
        _positionToCell.Clear();
        (IncorrectCellControllerClicked, ClickedCellIndex) = (null, 0);
    }

    /// <summary>Everything as at the start of a run.</summary>
    public void Begin(MemoryGameSo settings)
    {
        ClearSequenceData();
        (CellsToGenerate, MaximumRevives, WorldStartingPoint) = (settings.StartingCells, settings.MaximumRevives, settings.WorldStartingPoint);
        (Level, Points, BonusTimeFromPreparation, RewardsCollected) = (0, 0, 0, []);
    }

    /// <summary>How long the next sequence is: a level that brings one more cell is followed by two that are a little easier.</summary>
    public int GetCellsToGenerate(int maxCells, int increaseCellPerLevel)
    {
        var more = Level / increaseCellPerLevel;
        if (more > 0 && Level % increaseCellPerLevel != 0) more--;
        return Math.Min(CellsToGenerate + more, maxCells);
    }

    public void AddReward(ResourceTypeEnum resource, int amount) => RewardsCollected[resource] = RewardsCollected.GetValueOrDefault(resource) + amount;
}
