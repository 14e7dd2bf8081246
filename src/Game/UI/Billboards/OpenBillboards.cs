namespace Quenvell.UI;

/// <summary>Where open billboards cover the screen, for what would be hidden below them.</summary>
public sealed class OpenBillboards
{
    private const float Gap = 12;

    private readonly List<Box> _boxes = [];
    private readonly List<Vector3> _places = [];

    public bool AreAnyOpen => _boxes.Count > 0;

    /// <summary>One of them stands over this place of the world, give or take so much to the side.</summary>
    public bool StandOver(Vector3 place, float tolerance)
    {
        foreach (var billboard in _places)
        {
            if (Vector3.DistanceSquared(billboard with { Y = 0 }, place with { Y = 0 }) < tolerance * tolerance) return true;
        }

        return false;
    }

    public bool Cover(in Box box)
    {
        foreach (var billboard in _boxes)
        {
            if (billboard.Common(box) is { Width: > 0, Height: > 0 }) return true;
        }

        return false;
    }

    /// <summary>How far to the right it must stand not to be covered: below 0 if the left side of the billboard is nearer.</summary>
    public float FindWayAside(in Box box)
    {
        foreach (var billboard in _boxes)
        {
            if (billboard.Common(box) is not { Width: > 0, Height: > 0 }) continue;
            var (left, right) = (billboard.X - box.Right - Gap, billboard.Right - box.X + Gap);
            return -left < right ? left : right;
        }

        return 0;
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
