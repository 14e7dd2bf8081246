using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>Knows which parts of the screen are covered by open billboards.</summary>
public sealed class OpenBillboards
{
    private readonly List<Box> _boxes = [];
    private readonly List<Vector3> _places = [];

    public bool AreAnyOpen => _boxes.Count > 0;

    /// <summary>Areas of the screen in pixels.</summary>
    internal ReadOnlySpan<Box> Boxes => CollectionsMarshal.AsSpan(_boxes);

    /// <summary>Positions in the world that the billboards describe.</summary>
    internal ReadOnlySpan<Vector3> Places => CollectionsMarshal.AsSpan(_places);

    /// <summary>Returns whether a billboard describes this position in the world. The tolerance is a horizontal distance.</summary>
    public bool IsAnyAbout(Vector3 place, float tolerance)
    {
        foreach (var billboard in _places)
        {
            if (Vector3.DistanceSquared(billboard.Flat(), place.Flat()) < tolerance * tolerance) return true;
        }

        return false;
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
    }

    internal void Add(Widget billboard, Vector3? place)
    {
        _boxes.Add(billboard.ScreenBox);
        if (place is { } there) _places.Add(there);
    }
}
