namespace Quenvell.Game;

/// <summary>Calculates how a cell moves and shines from the times at which something happened to it.</summary>
public static class CellLook
{
    private const float SecondsToLeave = 0.3f;
    private const float HighlightedHeight = 2;

    public static DrawnCell At(CellController cell, double time)
    {
        if (cell.IsBroken) return default;
        var (moved, tapped, landed) = (Since(cell.MovedAt), Since(cell.TappedAt), Since(cell.LandedAt));
        var delay = 0.025f * MathF.Abs(cell.Place.X + cell.Place.Y);
        var size = Ease.BackOut.At((Since(cell.BornAt) - delay) / 0.35f) * (1 - Ease.QuadIn.At(Since(cell.LeftAt) / SecondsToLeave));
        var raised = cell.IsRaised ? Ease.BackOut.At(moved / 0.25f) : 1 - Ease.QuadOut.At(moved / 0.25f);
        var shown = cell.IsRaised ? 0.35f + 0.65f * Math.Clamp(1 - moved / 0.7f, 0, 1) : 0.35f * Math.Clamp(1 - moved / 0.25f, 0, 1);
        var bounce = -0.8f * MathF.Exp(-landed * 6) * MathF.Sin(landed * 16);
        var height = CellController.RaisedHeight * raised + bounce + HighlightedHeight * cell.Highlight;
        var light = MathF.Max(MathF.Max(shown, cell.Highlight), MathF.Max(MathF.Exp(-tapped * 4), MathF.Exp(-landed * 3)));
        return new DrawnCell(cell.Position + new Vector3(0, height, 0), cell.Colour, light, size);

        // The limits also turn the infinite times of events that never happened into usable numbers.
        float Since(double moment) => (float)Math.Clamp(time - moment, 0, 60);
    }
}
