namespace Quenvell.UI;

/// <summary>What must be readable over the world where it is, such as the price of a building site. Whatever else could lie on it makes room.</summary>
public sealed class PlacedLabels
{
    private readonly List<Widget> _labels = [];
    private readonly List<Widget> _headlines = [];
    private readonly List<(Widget Label, Func<Vector3?> Subject)> _telling = [];

    public void Add(Widget label)
    {
        _labels.Add(label);
        label.Lifetime.Ending += () => _labels.Remove(label);
    }

    /// <summary>Another one that may say all that the player must know of a place.</summary>
    /// <param name="label">Is read there.</param>
    /// <param name="subject">The place, or null while it only names what is there.</param>
    public void Add(Widget label, Func<Vector3?> subject)
    {
        Add(label);
        _telling.Add((label, subject));
        label.Lifetime.Ending += () => _telling.RemoveAll(other => other.Label == label);
    }

    /// <summary>It is there for a moment, and the others make room for it as well.</summary>
    public void AddHeadline(Widget headline)
    {
        Add(headline);
        _headlines.Add(headline);
        headline.Lifetime.Ending += () => _headlines.Remove(headline);
    }

    /// <summary>A headline is to be seen where this label is.</summary>
    public bool IsUnderHeadline(Widget label)
    {
        foreach (var headline in _headlines)
        {
            if (IsSeen(headline, label.ScreenBox)) return true;
        }

        return false;
    }

    /// <summary>One of them is to be seen under this title.</summary>
    public bool HasTitle(string text)
    {
        foreach (var label in _labels)
        {
            if (label is { ActiveInTree: true, Alpha: > 0 } && label.Find("Title") is Label title && title.Text == text) return true;
        }

        return false;
    }

    /// <summary>The one that says all about this place, while it is to be seen.</summary>
    public Widget? FindTelling(Vector3 place)
    {
        foreach (var (label, subject) in _telling)
        {
            if (label is { ActiveInTree: true, Alpha: > 0 } && subject() == place) return label;
        }

        return null;
    }

    /// <summary>One of them is to be seen there, in pixels.</summary>
    public bool Cover(in Box box)
    {
        foreach (var label in _labels)
        {
            if (IsSeen(label, box)) return true;
        }

        return false;
    }

    /// <summary>Where they are to be seen, with so much room around each.</summary>
    internal void AddTo(List<Box> taken, float gap)
    {
        foreach (var label in _labels)
        {
            if (label is { ActiveInTree: true, Alpha: > 0 } && label.ScreenBox is { Width: > 0, Height: > 0 } box) taken.Add(box.Inset(-gap));
        }
    }

    private static bool IsSeen(Widget label, in Box box) =>
        label is { ActiveInTree: true, Alpha: > 0 } && label.ScreenBox.Meets(box);
}
