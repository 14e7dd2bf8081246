using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>Knows which parts of the screen are covered by open billboards.</summary>
public sealed class OpenBillboards
{
    private readonly List<Box> _boxes = [];
    private readonly List<Vector3> _places = [];
    private readonly List<Widget> _placed = [];

    public bool AreAnyOpen => _boxes.Count > 0;

    /// <summary>Areas of the screen in pixels.</summary>
    internal ReadOnlySpan<Box> Boxes => CollectionsMarshal.AsSpan(_boxes);

    /// <summary>Positions in the world that the billboards describe.</summary>
    internal ReadOnlySpan<Vector3> Places => CollectionsMarshal.AsSpan(_places);

    /// <summary>Returns whether a billboard describes this position in the world. The tolerance is a horizontal distance.</summary>
    public bool IsAnyAbout(Vector3 place, float tolerance) => FindAbout(place, tolerance) is not null;

    /// <summary>Returns the billboard that describes this position in the world, or null. The tolerance is a horizontal distance.</summary>
    public Widget? FindAbout(Vector3 place, float tolerance)
    {
        for (var i = 0; i < _places.Count; i++)
        {
            if (Vector3.Distance(_places[i].Flat(), place.Flat()) < tolerance) return _placed[i];
        }

        return null;
    }

    /// <summary>Returns whether a billboard overlaps this area of the screen, in pixels.</summary>
    public bool IsAnyOver(in Box box)
    {
        foreach (var billboard in _boxes)
        {
            if (billboard.Meets(box)) return true;
        }

        return false;
    }

    internal void Clear()
    {
        _boxes.Clear();
        _places.Clear();
        _placed.Clear();
    }

    internal void Add(Widget billboard, Vector3? place)
    {
        _boxes.Add(billboard.ScreenBox);
        if (place is not { } there) return;
        _places.Add(there);
        _placed.Add(billboard);
    }
}
