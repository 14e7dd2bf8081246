using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>Knows which parts of the screen are covered by the HUD, for things in the world that must stay readable.</summary>
public sealed class HudParts(Stage stage, GameTime time)
{
    /// <summary>Distance of signs from the edges of the screen, and height of the area in which gains rise to the balances. In units of the canvas.</summary>
    private const float Edge = 16, Gains = 64;

    private static readonly Vector2 Stick = new(200, 190);

    private readonly List<HudPart> _parts = [];
    private readonly List<Box> _boxes = [];
    private double _measured = -1;
    private float _top; // Lower edge of the parts that lie along the top, in pixels.

    /// <summary>Areas of the screen in pixels.</summary>
    public ReadOnlySpan<Box> Boxes
    {
        get
        {
            Measure();
            return CollectionsMarshal.AsSpan(_boxes);
        }
    }

    /// <summary>
    /// The area in which signs can be, in pixels: below the balances and the gains that rise there, with some distance to the edges of the screen.
    /// </summary>
    public Box FreeArea
    {
        get
        {
            Measure();
            var (screen, scale) = (stage.Screen, Canvas.ScaleFor(stage.Screen));
            var edge = Edge * scale;
            var top = Math.Max(edge, _top + Gains * scale);
            return new Box(edge, top, screen.X - 2 * edge, screen.Y - edge - top);
        }
    }

    /// <summary>Returns the area of the stick for steering, in the lower left corner, in pixels.</summary>
    public static Box StickOn(Vector2 screen)
    {
        var size = Stick * Canvas.ScaleFor(screen);
        return new Box(new Vector2(0, screen.Y - size.Y), size);
    }

    /// <summary>Returns whether a part overlaps this area of the screen, in pixels.</summary>
    public bool IsAnyOver(in Box box)
    {
        foreach (var part in Boxes) if (part.Meets(box)) return true;
        return false;
    }

    internal void Add(HudPart part) => _parts.Add(part);

    internal void Remove(HudPart part) => _parts.Remove(part);

    /// <summary>Measures the parts only once per tick.</summary>
    private void Measure()
    {
        if (_measured == time.Elapsed) return;
        _measured = time.Elapsed;
        _top = 0;
        _boxes.Clear();
        foreach (var part in _parts)
        {
            if (part.Object.ActiveInTree) Measure(part);
        }
    }

    private void Measure(HudPart part)
    {
        for (var i = 0; i < part.Object.Children.Count; i++)
        {
            if (part.Object.Children[i] is not Widget { Active: true, Alpha: > 0 } widget) continue; // The closed drawer keeps its buttons in their places.
            _boxes.Add(widget.ScreenBox);
            if (part.IsAbove) _top = Math.Max(_top, widget.ScreenBox.Bottom);
        }
    }
}
