using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>Knows which parts of the screen are covered by the HUD, so that cards can stand beside it.</summary>
public sealed class HudParts(GameTime time)
{
    private readonly List<HudPart> _parts = [];
    private readonly List<Box> _boxes = [];
    private double _measured = -1;

    /// <summary>Areas of the screen in pixels.</summary>
    public ReadOnlySpan<Box> Boxes
    {
        get
        {
            Measure();
            return CollectionsMarshal.AsSpan(_boxes);
        }
    }

    internal void Add(HudPart part) => _parts.Add(part);

    internal void Remove(HudPart part) => _parts.Remove(part);

    /// <summary>Measures the parts only once per tick.</summary>
    private void Measure()
    {
        if (_measured == time.Elapsed) return;
        _measured = time.Elapsed;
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
            if (part.Object.Children[i] is Widget { Active: true, Alpha: > 0 } widget) _boxes.Add(widget.ScreenBox); // The closed drawer keeps its buttons.
        }
    }
}
