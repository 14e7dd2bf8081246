namespace Quenvell.UI;

/// <summary>Where the HUD covers the screen, for what shows things of the world and must be readable beside it.</summary>
public sealed class HudParts(GameTime time)
{
    private readonly List<HudPart> _parts = [];
    private readonly List<Box> _boxes = [];
    private double _measured = -1;

    /// <summary>In pixels.</summary>
    public IReadOnlyList<Box> Boxes
    {
        get
        {
            if (_measured == time.Elapsed) return _boxes;
            _measured = time.Elapsed;
            _boxes.Clear();
            foreach (var part in _parts)
            {
                if (!part.Object.ActiveInTree) continue;
                foreach (var child in part.Object.Children)
                {
                    if (child is Widget { Active: true } widget) _boxes.Add(widget.ScreenBox);
                }
            }

            return _boxes;
        }
    }

    /// <summary>Where what lies along the top ends, in pixels.</summary>
    public float Top
    {
        get
        {
            var top = 0f;
            foreach (var part in _parts)
            {
                if (!part.IsAbove || !part.Object.ActiveInTree) continue;
                foreach (var child in part.Object.Children)
                {
                    if (child is Widget { Active: true } widget) top = Math.Max(top, widget.ScreenBox.Bottom);
                }
            }

            return top;
        }
    }

    public bool Cover(in Box box)
    {
        foreach (var part in Boxes)
        {
            if (part.Common(box) is { Width: > 0, Height: > 0 }) return true;
        }

        return false;
    }

    internal void Add(HudPart part) => _parts.Add(part);

    internal void Remove(HudPart part) => _parts.Remove(part);
}
