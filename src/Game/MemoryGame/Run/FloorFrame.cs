namespace Quenvell.MemoryGame;

/// <summary>How the camera sees the floor: the first ways from nearby, with large cells. The longer the ways become, the higher it climbs.</summary>
public sealed class FloorFrame(MemoryGameSo settings, MemoryGameStateModel model)
{
    /// <summary>So many steps of the floor lie before the pilot, and stay in the picture.</summary>
    private const float StepsBefore = 1.5f;

    // Seen from as far away as the camera goes.
    private const float LastStepBelowPrizes = 5.5f;
    private const float StepsBehindGuide = 1.6f;

    public float Distance => settings.CameraDistance * Share;

    /// <summary>As a part of the whole distance.</summary>
    private float Share => float.Lerp(settings.NearestCamera, 1, Math.Min(1, model.Level / (float)settings.FarthestCameraLevel));

    /// <param name="lift">Steps by which the floor lies higher in the picture.</param>
    public Vector3 FindMiddle(float lift = 0) =>
        model.ToWorldPosition(new Vector2(Fit(settings.CameraTileOffset.X) - lift, Fit(settings.CameraTileOffset.Y) - lift));

    /// <summary>Steps by which the floor has to lie higher, so that the guide doesn't cover it while he explains, nor the row of prizes its end.</summary>
    public float FindLift()
    {
        var last = model.Cells.Max(static cell => (cell.Place.X + cell.Place.Y) / 2f);
        return Math.Clamp(Fit(LastStepBelowPrizes) - last, 0, StepsBehindGuide * Share);
    }

    /// <summary>The step that lies there in the picture now.</summary>
    private float Fit(float step) => (step + StepsBefore) * Share - StepsBefore;
}
