namespace Corvamere.Engine;

/// <summary>Fades from the last picture of one view to the first pictures of the next.</summary>
internal sealed class Dissolve : IDisposable
{
    private const float Seconds = 0.35f;

    /// <summary>The part of this time in which the last picture takes on the size of things in the next one.</summary>
    private const float PartToGrow = 0.5f;

    private GpuTarget? _before;
    private CameraView _viewBefore;
    private Cut? _cut;

    /// <summary>Takes over the last picture if the view has changed since the last call.</summary>
    /// <param name="last">The last picture. Null afterwards if it was taken.</param>
    /// <param name="view">What the camera saw in that picture.</param>
    public void Begin(ref GpuTarget? last, in CameraView view, Cut cut)
    {
        if (ReferenceEquals(cut, _cut)) return;
        _before?.Dispose();
        (_before, _viewBefore, _cut) = (last, view, cut);
        last = null;
    }

    /// <summary>Draws the fading picture over the current one.</summary>
    public void Draw(PostProcess post, GpuTarget scene, in CameraView view, double time)
    {
        if (_before is null || _cut is null) return;
        var part = (float)(time - _cut.At) / Seconds;
        if (part >= 1)
        {
            Dispose();
            return;
        }

        var share = 1 - Ease.Smooth.At(Math.Max(0, part));
        var growth = MathF.Pow(_cut.Growth, Ease.Smooth.At(Math.Clamp(part / PartToGrow, 0, 1)));
        var place = _cut.Around is { } around ? FindPlace(around, growth, view) : Vector3.UnitZ;
        post.Lay(_before, scene, share, place, ToArea(FindFigureBefore(_cut), _viewBefore.Screen), ToArea(_cut.FindFigure(), view.Screen));
    }

    public void Dispose()
    {
        _before?.Dispose();
        _before = null;
    }

    /// <summary>Returns the middle and the size of a box as shares of the screen, from the lower left corner.</summary>
    private static Vector4 ToArea(in Box box, Vector2 screen) =>
        new(box.Centre.X / screen.X, 1 - box.Centre.Y / screen.Y, box.Width / screen.X, box.Height / screen.Y);

    /// <summary>Returns which part of the earlier picture is now in the lower left corner, and how much of that picture the screen shows.</summary>
    private Vector3 FindPlace(Vector3 around, float growth, in CameraView view)
    {
        var shown = PixelsPerUnit(_viewBefore, around) / (PixelsPerUnit(view, around) * growth);
        var (before, now) = (ToShare(_viewBefore, around), ToShare(view, around));
        return new Vector3(before - now * shown, shown);
    }

    private Box FindFigureBefore(Cut cut)
    {
        var (place, area) = cut.FigureBefore;
        if (area.Width == 0) return area;
        var way = _viewBefore.ToScreen(place) - cut.View.ToScreen(place);
        return area.Moved(way.X, way.Y);
    }

    private static Vector2 ToShare(in CameraView view, Vector3 place)
    {
        var point = view.ToScreen(place) / view.Screen;
        return point with { Y = 1 - point.Y };
    }

    private static float PixelsPerUnit(in CameraView view, Vector3 place) => Vector2.Distance(view.ToPicture(place), view.ToPicture(place + view.Right));
}
