namespace Quenvell.UI;

/// <summary>Labels that must stay readable at their place in the world, such as the price of a building site. Other things make way for them.</summary>
public sealed class PlacedLabels : LabelAreas
{
    private readonly List<Widget> _headlines = [];
    private readonly List<(Widget Label, Func<Vector3?> Subject)> _telling = [];

    /// <summary>Adds a label that can say everything the player needs to know about a place.</summary>
    /// <param name="subject">Returns the place, or null while the label only shows a name.</param>
    public void Add(Widget label, Func<Vector3?> subject)
    {
        Add(label);
        _telling.Add((label, subject));
        label.Lifetime.Ending += () => _telling.RemoveAll(other => other.Label == label);
    }

    /// <summary>Adds a label that is only visible for a moment. Other labels make way for it as well.</summary>
    public void AddHeadline(Widget headline)
    {
        Add(headline);
        _headlines.Add(headline);
        headline.Lifetime.Ending += () => _headlines.Remove(headline);
    }

    public bool IsUnderHeadline(in Box label)
    {
        foreach (var headline in _headlines)
        {
            if (IsSeen(headline, label)) return true;
        }

        return false;
    }

    /// <summary>Returns whether a label with this title is visible.</summary>
    public bool HasTitle(string text)
    {
        foreach (var label in Labels)
        {
            if (label.IsVisible && label.Find("Title") is Label title && title.Text == text) return true;
        }

        return false;
    }

    /// <summary>Returns the visible label that says everything about this place, or null.</summary>
    public Widget? FindTelling(Vector3 place)
    {
        foreach (var (label, subject) in _telling)
        {
            if (label.IsVisible && subject() == place) return label;
        }

        return null;
    }

    /// <summary>Returns whether a visible label overlaps this area of the screen, in pixels.</summary>
    public bool IsAnyOver(in Box box)
    {
        foreach (var label in Labels)
        {
            if (IsSeen(label, box)) return true;
        }

        return false;
    }

    private static bool IsSeen(Widget label, in Box box) =>
        label.IsVisible && label.ScreenBox.Meets(box);
}
