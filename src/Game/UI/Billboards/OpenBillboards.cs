using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>Where open billboards cover the screen, for what would be hidden below them.</summary>
public sealed class OpenBillboards
{
    private readonly List<Box> _boxes = [];
    private readonly List<Vector3> _places = [];

    public bool AreAnyOpen => _boxes.Count > 0;

    /// <summary>In pixels.</summary>
    internal ReadOnlySpan<Box> Boxes => CollectionsMarshal.AsSpan(_boxes);

    /// <summary>Of the world, of which they tell.</summary>
    internal ReadOnlySpan<Vector3> Places => CollectionsMarshal.AsSpan(_places);

    /// <summary>One of them tells of this place of the world, give or take so much to the side.</summary>
    public bool TellOf(Vector3 place, float tolerance)
    {
        foreach (var billboard in _places)
        {
            if (Vector3.DistanceSquared(billboard with { Y = 0 }, place with { Y = 0 }) < tolerance * tolerance) return true;
        }

        return false;
    }

    /// <summary>One of them lies there, in pixels.</summary>
    public bool Cover(in Box box)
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
