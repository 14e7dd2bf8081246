namespace Quenvell.Game;

/// <summary>How a cell moves and shines after what has happened to it.</summary>
public static class CellLook
{
    private const float SecondsToLeave = 0.3f;
    private const float HighlightedHeight = 2;
    private const float AttentiveHeight = 0.35f;

    /// <summary>What is left of a cell's colour while the player only looks.</summary>
    private const float Asleep = 0.42f;

    public static DrawnCell At(CellController cell, double time)
    {
        if (cell.IsBroken) return default;
        var (moved, tapped, landed) = (Since(cell.MovedAt), Since(cell.TappedAt), Since(cell.LandedAt));
        var delay = 0.025f * MathF.Abs(cell.Place.X + cell.Place.Y);
        var size = Ease.BackOut.At((Since(cell.BornAt) - delay) / 0.35f) * (1 - Ease.QuadIn.At(Since(cell.LeftAt) / SecondsToLeave));
        var raised = cell.IsRaised ? Ease.BackOut.At(moved / 0.25f) : 1 - Ease.QuadOut.At(moved / 0.25f);
        var shown = cell.IsRaised ? 0.35f + 0.65f * Math.Clamp(1 - moved / 0.7f, 0, 1) : 0.35f * Math.Clamp(1 - moved / 0.25f, 0, 1);
        var bounce = -0.5f * MathF.Exp(-landed * 6) * MathF.Cos(landed * 16);
        var height = CellController.RaisedHeight * raised + bounce + HighlightedHeight * cell.Highlight + AttentiveHeight * cell.Attention;
        var woken = Since(cell.WokenAt) - 1.6f * delay;
        var light = MathF.Max(MathF.Max(shown, cell.Highlight), MathF.Max(MathF.Exp(-tapped * 4), MathF.Exp(-landed * 3)));
        return new DrawnCell(cell.Position + new Vector3(0, height, 0), cell.Colour, MathF.Max(light, 0.4f * cell.Attention), size)
        {
            // The floor wakes in its own colour: light would look like the way that has just vanished.
            Brightness = float.Lerp(Asleep, 1, Math.Clamp(woken / 0.15f, 0, 1)),
        };

        // What never happened is as good as long ago, and what is still to come does not show.
        float Since(double moment) => (float)Math.Clamp(time - moment, 0, 60);
    }
}
