namespace Quenvell.Game;

/// <summary>A cell of the floor: its role in the game, and the times from which its look is calculated.</summary>
public sealed class CellController
{
    /// <summary>Height of a cell that shows its number.</summary>
    public const float RaisedHeight = 0.9f;

    private readonly GameTime _time;

    public CellController(GameTime time, Vector2Int place, Vector3 position, CellTypeEnum type, int sequenceIndex)
    {
        (_time, Place, Position, SequenceIndex) = (time, place, position, sequenceIndex);
        CellType = type;
        BornAt = time.Elapsed;
        if (type == CellTypeEnum.StartingPoint) Colour = CellColorTypeEnum.StartingPoint;
    }

    /// <summary>Position on the grid, relative to the pilot's cell.</summary>
    public Vector2Int Place { get; }

    public Vector3 Position { get; }

    public CellTypeEnum CellType { get; }

    /// <summary>Index among the cells to tap.</summary>
    public int SequenceIndex { get; }

    public bool Clickable { get; set; }

    public string Text { get; private set; } = "";

    public CellColorTypeEnum Colour { get; private set; }

    /// <summary>Whether the cell has broken under the pilot. Broken cells are not drawn.</summary>
    public bool IsBroken { get; set; }

    /// <summary>How strongly a lesson highlights the cell, from 0 to 1.</summary>
    public float Highlight { get; set; }

    public double BornAt { get; }

    public double LeftAt { get; private set; } = double.PositiveInfinity;

    public bool IsRaised { get; private set; }

    /// <summary>When the cell was last raised or lowered.</summary>
    public double MovedAt { get; private set; } = double.NegativeInfinity;

    public double TappedAt { get; private set; } = double.NegativeInfinity;

    /// <summary>When the pilot landed on the cell.</summary>
    public double LandedAt { get; private set; } = double.NegativeInfinity;

    public void Reveal()
    {
        ShowNumber();
        Raise(true);
    }

    public void Hide()
    {
        Text = "";
        Raise(false);
    }

    public void ShowNumber() => Text = $"{SequenceIndex}";

    public void SetCorrectVisualization()
    {
        ShowNumber();
        Raise(false);
        Colour = CellColorTypeEnum.Correct;
        Clickable = false;
        TappedAt = _time.Elapsed;
    }

    public void SetWrongVisualization()
    {
        if (CellType == CellTypeEnum.Correct) ShowNumber();
        Colour = CellColorTypeEnum.Incorrect;
        TappedAt = _time.Elapsed;
    }

    public void Land() => LandedAt = _time.Elapsed;

    public void Leave()
    {
        Text = "";
        Clickable = false;
        LeftAt = _time.Elapsed;
    }

    private void Raise(bool isRaised)
    {
        if (IsRaised != isRaised) (IsRaised, MovedAt) = (isRaised, _time.Elapsed);
    }
}
