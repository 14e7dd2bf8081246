namespace Quenvell.UI;

/// <summary>Knows where some labels in the world are, so that other signs can make room for them.</summary>
public abstract class LabelAreas
{
    private readonly List<Widget> _labels = [];

    protected IReadOnlyList<Widget> Labels => _labels;

    public void Add(Widget label)
    {
        _labels.Add(label);
        label.Lifetime.Ending += () => _labels.Remove(label);
    }

    /// <summary>Adds the areas of all visible labels, each enlarged by the gap on every side.</summary>
    internal void AddTo(List<Box> taken, float gap)
    {
        foreach (var label in _labels)
        {
            if (label.IsVisible && label.ScreenBox is { Width: > 0, Height: > 0 } box) taken.Add(box.Inset(-gap));
        }
    }
}
