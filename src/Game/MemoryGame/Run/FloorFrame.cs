namespace Quenvell.MemoryGame;

/// <summary>Chooses what the camera sees of the floor. It is close at first and moves away as the ways become longer.</summary>
public sealed class FloorFrame(MemoryGameSo settings, MemoryGameStateModel model)
{
    /// <summary>Steps on the near side of the pilot that always stay in the picture.</summary>
    private const float StepsBefore = 1.5f;

    // Both are steps as seen from the full camera distance.
    private const float LastStepBelowPrizes = 5.5f;
    private const float StepsBehindGuide = 1.6f;

    public float Distance => settings.CameraDistance * Share;

    /// <summary>The current camera distance as a share of the full distance.</summary>
    private float Share => float.Lerp(settings.NearestCamera, 1, Math.Min(1, model.Level / (float)settings.FarthestCameraLevel));

    /// <param name="lift">Steps by which the floor is moved up in the picture.</param>
    public Vector3 FindMiddle(float lift = 0) =>
        model.ToWorldPosition(new Vector2(Fit(settings.CameraTileOffset.X) - lift, Fit(settings.CameraTileOffset.Y) - lift));

    /// <summary>
    /// Steps by which the floor must move up in the picture, so that neither the guide nor the row of prizes covers it during the explanation.
    /// </summary>
    public float FindLift()
    {
        var last = model.Cells.Max(static cell => (cell.Place.X + cell.Place.Y) / 2f);
        return Math.Clamp(Fit(LastStepBelowPrizes) - last, 0, StepsBehindGuide * Share);
    }

    /// <summary>Converts a step that is seen from the full distance to the step at the same place in the current picture.</summary>
    private float Fit(float step) => (step + StepsBefore) * Share - StepsBefore;
}
