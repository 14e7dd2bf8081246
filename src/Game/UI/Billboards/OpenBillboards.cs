namespace Quenvell.UI;

/// <summary>Where open billboards cover the screen, for what would be hidden below them.</summary>
public sealed class OpenBillboards
{
    private const float Gap = 12;

    private readonly List<Box> _boxes = [];

    public bool AreAnyOpen => _boxes.Count > 0;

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

    internal void Clear() => _boxes.Clear();

    internal void Add(Widget billboard) => _boxes.Add(billboard.ScreenBox);
}
