namespace Quenvell.UI;

/// <summary>Where open billboards cover the screen, for what would be hidden below them.</summary>
public sealed class OpenBillboards
{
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

    internal void Clear() => _boxes.Clear();

    internal void Add(Widget billboard) => _boxes.Add(billboard.ScreenBox);
}
