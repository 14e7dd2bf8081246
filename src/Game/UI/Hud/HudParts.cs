using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>Knows which parts of the screen are covered by the HUD, so that cards can stand beside it.</summary>
public sealed class HudParts(GameTime time)
{
    private readonly List<HudPart> _parts = [];
    private readonly List<Box> _boxes = [];
    private double _measured = -1;

    /// <summary>Areas of the screen in pixels. Measured only once per tick.</summary>
    public ReadOnlySpan<Box> Boxes
    {
        get
        {
            if (_measured != time.Elapsed) Measure();
            return CollectionsMarshal.AsSpan(_boxes);
        }
    }

    internal void Add(HudPart part) => _parts.Add(part);

    internal void Remove(HudPart part) => _parts.Remove(part);

    private void Measure()
    {
        _measured = time.Elapsed;
        _boxes.Clear();
        foreach (var part in _parts)
        {
            if (!part.Object.ActiveInTree) continue;
            for (var i = 0; i < part.Object.Children.Count; i++)
                if (part.Object.Children[i] is Widget { Active: true } widget) _boxes.Add(widget.ScreenBox);
        }
    }
}
