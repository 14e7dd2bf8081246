namespace Quenvell.MemoryGame;

/// <summary>The progress of a run, and its floor.</summary>
public sealed class MemoryGameStateModel(GameTime time)
{
    /// <summary>Distance between neighbouring cells.</summary>
    public const float GridOffset = 70f / 13;

    private readonly Dictionary<Vector2Int, CellController> _positionToCell = [];

    public List<CellController> Cells { get; private set; } = [];

    /// <summary>Cells of the previous sequence, which are disappearing.</summary>
    public List<CellController> FormerCells { get; private set; } = [];

    /// <summary>The cells to tap, in order.</summary>
    public List<CellController> Sequence { get; } = [];

    /// <summary>Where the pilot stands when a sequence starts.</summary>
    public Vector3 WorldStartingPoint { get; set; }

    public int CellsToGenerate { get; private set; }

    /// <summary>Number of sequences that were completed in this run.</summary>
    public int Level { get; set; }

    public float Points { get; set; }

    /// <summary>Seconds left from the time for looking. They are added to the time for tapping.</summary>
    public float BonusTimeFromPreparation { get; set; }

    public CellController? IncorrectCellControllerClicked { get; set; }

    /// <summary>Number of cells in the sequence that the player has tapped.</summary>
    public int ClickedCellIndex { get; set; }

    /// <summary>Number of revives left in this run.</summary>
    public int MaximumRevives { get; set; }

    public Dictionary<ResourceTypeEnum, int> RewardsCollected { get; private set; } = [];

    /// <summary>The cell on which the pilot stands.</summary>
    public CellController? CentralCell => _positionToCell.GetValueOrDefault(default);

    public Vector3 ToWorldPosition(Vector2 cell) => WorldStartingPoint.Flat() + GridOffset * new Vector3(cell.X, 0, cell.Y);

    public Vector3 ToWorldPosition(Vector2Int cell) => ToWorldPosition(new Vector2(cell.X, cell.Y));

    /// <summary>Returns the new cell, or null if there is already one at this place.</summary>
    public CellController? AddCell(Vector2Int place, CellTypeEnum type, int sequenceIndex = 0)
    {
        if (_positionToCell.ContainsKey(place)) return null;
        var cell = new CellController(time, place, ToWorldPosition(place), type, sequenceIndex);
        _positionToCell[place] = cell;
        Cells.Add(cell);
        if (type == CellTypeEnum.Correct) Sequence.Add(cell);
        return cell;
    }

    /// <summary>Allows or forbids tapping. The cell under the pilot can never be tapped.</summary>
    public void SetUserInput(bool isAllowed)
    {
        foreach (var cell in Cells) cell.Clickable = isAllowed && cell.CellType != CellTypeEnum.StartingPoint;
    }

    /// <summary>Lights up the cell on which the pilot lands, if it belongs to the way.</summary>
    public void Land(Vector3 place) => Sequence.Find(cell => cell.Position == place)?.Land();

    public void ClearSequenceData()
    {
        foreach (var cell in Cells) cell.Leave();
        FormerCells = Cells;
        Cells = [];
        Sequence.Clear();
        _positionToCell.Clear();
        IncorrectCellControllerClicked = null;
        ClickedCellIndex = 0;
    }

    /// <summary>Resets everything for a new run.</summary>
    public void Begin(MemoryGameSo settings)
    {
        ClearSequenceData();
        CellsToGenerate = settings.StartingCells;
        MaximumRevives = settings.MaximumRevives;
        WorldStartingPoint = settings.WorldStartingPoint;
        Level = 0;
        Points = 0;
        BonusTimeFromPreparation = 0;
        RewardsCollected = [];
    }

    /// <summary>Length of the next sequence. After each level that adds a cell, the next levels have one cell less.</summary>
    public int GetCellsToGenerate(int maxCells, int increaseCellPerLevel)
    {
        var more = Level / increaseCellPerLevel;
        if (more > 0 && Level % increaseCellPerLevel != 0) more--;
        return Math.Min(CellsToGenerate + more, maxCells);
    }

    public void AddReward(ResourceTypeEnum resource, int amount) => RewardsCollected[resource] = RewardsCollected.GetValueOrDefault(resource) + amount;
}
