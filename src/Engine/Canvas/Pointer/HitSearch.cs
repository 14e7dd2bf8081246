namespace Corvamere.Engine;

/// <summary>Finds the widgets under the pointer.</summary>
internal sealed class HitSearch(Canvases canvases)
{
    private readonly List<Widget> _hits = [];

    /// <summary>Returns all widgets at a point of the screen, the topmost first. The next call overwrites the list.</summary>
    public IReadOnlyList<Widget> At(Vector2 point)
    {
        _hits.Clear();
        for (var i = canvases.Shown.Count - 1; i >= 0; i--)
        {
            var canvas = canvases.Shown[i];
            if (canvas.Alpha > 0 && canvases.IsVisible(canvas) && canvas.FromScreen(point) is { } own) canvas.FindIn(own, _hits);
        }

        return _hits;
    }

    /// <summary>Returns the topmost hit or its nearest parent for which the condition is true, or null.</summary>
    public static Widget? Nearest(IReadOnlyList<Widget> hits, Func<Widget, bool> takes) => hits.Count == 0 ? null : Nearest(hits[0], takes);

    public static Widget? Nearest(SceneObject? from, Func<Widget, bool> takes)
    {
        for (var at = from; at is not null; at = at.Parent)
        {
            if (at is Widget widget && takes(widget)) return widget;
        }

        return null;
    }

    /// <summary>Returns what the wheel scrolls: the widget under the pointer, or else the nearest list, such as the one above a button of its window.</summary>
    public Widget? FindScrolled(Vector2 point)
    {
        if (Nearest(At(point), static widget => widget.TakesDrags) is { } under) return under;
        for (var at = _hits.FirstOrDefault(); at is not null; at = at.Parent as Widget)
        {
            // What all windows share catches no pointer. A list that is found only there belongs to a window behind this one.
            if (at.CatchesPointer && FindList(at) is { } beside) return beside;
        }

        return null;
    }

    private static ScrollView? FindList(SceneObject within)
    {
        if (within is ScrollView { ActiveInTree: true } list) return list;
        foreach (var child in within.Children)
        {
            if (FindList(child) is { } found) return found;
        }

        return null;
    }
}
