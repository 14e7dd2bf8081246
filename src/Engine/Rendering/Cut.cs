namespace Corvamere.Engine;

/// <summary>A sudden change of the view.</summary>
/// <param name="At">Game time in seconds.</param>
internal sealed record Cut(double At)
{
    /// <summary>A point that the views before and after the change have in common, or null.</summary>
    public Vector3? Around { get; init; }

    /// <summary>How much larger the next view draws the things around this point.</summary>
    public float Growth { get; init; } = 1;

    /// <summary>Returns the area on the screen where only the next view may be seen.</summary>
    public Func<Box> FindFigure { get; init; } = static () => default;

    /// <summary>The area that is left out of the last picture.</summary>
    public Box FigureBefore { get; init; }
}
