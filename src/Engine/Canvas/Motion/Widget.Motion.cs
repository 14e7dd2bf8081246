namespace Corvamere.Engine;

/// <summary>How the widget appears and disappears.</summary>
public partial class Widget
{
    private const int LatestPlace = 12;

    private double? _shownAt;
    private double? _leftAt;
    private (int First, int Count, long Frame) _drawn;

    /// <summary>Where the player pressed to open the widget, in pixels. The widget grows out of this point and shrinks back to it.</summary>
    private Vector2? _source;

    public Entrance Entrance { get; set; }

    private void RenderEntering(Painter paint)
    {
        var seconds = (float)Math.Max(0, paint.Time - (_shownAt ??= paint.Time));
        var place = Entrance == Entrance.Item && seconds < 1 ? Math.Min(LatestPlace, PlaceAmongSiblings()) : 0;
        var (scale, below, alpha) = Entrances.At(Entrance, seconds, place);
        if (scale != 1 || alpha != 1)
        {
            var away = _source is { } source ? (source - paint.State.Origin) / paint.State.Scale - Area.Size / 2 : Vector2.Zero;
            paint.Enter(Area, new Pose(new Vector3(away * (1 - scale) + new Vector2(0, below), 0), Quaternion.Identity, new Vector3(scale)), alpha);
        }

        var first = paint.Count;
        RenderContent(paint);
        _drawn = (first, paint.Count - first, paint.Frame);
    }

    /// <summary>
    /// Starts the entrance now, even if the widget isn't drawn yet. A widget that was switched off and on within one tick doesn't enter again.
    /// </summary>
    private void Enter()
    {
        var now = Canvas?.Home?.Time;
        if (now is not null && now == _leftAt) return;
        _shownAt = now;
        _source = Entrance == Entrance.Window ? Canvas?.Home?.RecentPress : null;
    }

    private void Leave()
    {
        _leftAt = Canvas?.Home?.Time;
        if (Entrance == Entrance.Window && _drawn.Count > 0) Canvas?.Home?.KeepAfterimage(this, Canvas, _drawn, _source ?? ScreenBox.Centre);
        _drawn = default;
    }

    private int PlaceAmongSiblings()
    {
        var place = 0;
        foreach (var sibling in Parent!.Children)
        {
            if (sibling == this) break;
            if (sibling is Widget { Active: true, Entrance: Entrance.Item }) place++;
        }

        return place;
    }
}
