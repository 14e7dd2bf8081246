namespace Corvamere.Engine;

/// <summary>A sudden change of the view.</summary>
/// <param name="At">Game time in seconds.</param>
internal sealed record Cut(double At)
{
    /// <summary>A point that the views before and after the change have in common, or null.</summary>
    public Vector3? Around { get; init; }

    /// <summary>How much larger the next view draws the things around this point.</summary>
    public float Growth { get; init; } = 1;

    /// <summary>Returns where somebody is on the screen who would otherwise be seen twice. Only the next view is drawn there.</summary>
    public Func<Box> FindFigure { get; init; } = static () => default;

    /// <summary>Where the same person was at the change, in the world and on the screen. This area is left out of the last picture.</summary>
    public (Vector3 Place, Box Area) FigureBefore { get; init; }

    /// <summary>What the camera saw at that time. The last picture can be older if drawing is slow.</summary>
    public CameraView View { get; init; }
}
