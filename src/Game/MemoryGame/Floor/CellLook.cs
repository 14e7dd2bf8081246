namespace Quenvell.Game;

/// <summary>Calculates how a cell moves and shines from the times at which something happened to it.</summary>
public static class CellLook
{
    private const float SecondsToLeave = 0.3f;
    private const float HighlightedHeight = 2;

    /// <summary>Seconds that a jolt takes from one cell to the next.</summary>
    private const float SecondsToNext = 0.04f;

    /// <summary>Seconds that a cheering wave takes from one cell to the next.</summary>
    private const float SecondsToCheerNext = 0.055f;
    private const float SecondsToCheer = 0.1f;
    private const float CheeringHeight = 1.2f;
    private const float CheeringLight = 0.3f;

    private const float AttentiveHeight = 0.35f;

    /// <summary>Additional brightness of the cell under the pointer, relative to its neighbours.</summary>
    private const float Attentive = 1.6f;

    /// <summary>Seconds before the floor lights up, and seconds that this takes. By then the revealed cells no longer shine.</summary>
    private const float SecondsToWake = 0.3f;

    /// <summary>Brightness of a cell while the player can only look.</summary>
    private const float Asleep = 0.42f;

    public static DrawnCell At(CellController cell, double time)
    {
        if (cell.IsBroken) return default;
        var (moved, tapped, landed) = (Since(cell.MovedAt), Since(cell.TappedAt), Since(cell.LandedAt));
        var delay = 0.025f * MathF.Abs(cell.Place.X + cell.Place.Y);
        var size = Ease.BackOut.At((Since(cell.BornAt) - delay) / 0.35f) * (1 - Ease.QuadIn.At(Since(cell.LeftAt) / SecondsToLeave));
        var raised = cell.IsRaised ? Ease.BackOut.At(moved / 0.25f) : 1 - Ease.QuadOut.At(moved / 0.25f);
        var shown = cell.IsRaised ? 0.35f + 0.65f * Math.Clamp(1 - moved / 0.7f, 0, 1) : 0.35f * Math.Clamp(1 - moved / 0.25f, 0, 1);
        var bounce = Swing(0.8f, tapped) + Swing(0.8f, landed)
            + Swing(0.7f / (1 + cell.Shaken.Distance), Since(cell.Shaken.At + SecondsToNext * cell.Shaken.Distance));
        var cheer = Swell(Since(cell.Cheered.At + SecondsToCheerNext * cell.Cheered.Distance) / SecondsToCheer);
        var height = CellController.RaisedHeight * raised + bounce + CheeringHeight * cheer
            + HighlightedHeight * cell.Highlight + AttentiveHeight * cell.Attention;
        var light = MathF.Max(MathF.Max(MathF.Max(shown, CheeringLight * cheer), cell.Highlight), MathF.Max(MathF.Exp(-tapped * 4), MathF.Exp(-landed * 3)));
        return new DrawnCell(cell.Position + new Vector3(0, height, 0), cell.Colour, light, size)
        {
            // All cells light up together and in their own colour, also the one under the pointer, since a different light marks the way.
            Brightness = float.Lerp(Asleep, 1 + Attentive * cell.Attention, Math.Clamp(Since(cell.WokenAt) / SecondsToWake - 1, 0, 1)),
        };

        static float Swing(float depth, float age) => -depth * MathF.Exp(-age * 6) * MathF.Sin(age * 16);

        static float Swell(float age) => age * MathF.Exp(1 - age);

        // The limits also turn the infinite times of events that never happened into usable numbers.
        float Since(double moment) => (float)Math.Clamp(time - moment, 0, 60);
    }
}
