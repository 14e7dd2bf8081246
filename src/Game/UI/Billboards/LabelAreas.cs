namespace Quenvell.UI;

/// <summary>Knows where some labels in the world are, so that other signs can make room for them.</summary>
public abstract class LabelAreas
{
    protected List<Widget> Labels { get; } = [];

    public void Add(Widget label)
    {
        Labels.Add(label);
        label.Lifetime.Ending += () => Labels.Remove(label);
    }

    /// <summary>Adds the areas of all visible labels, each enlarged by the gap on every side.</summary>
    internal void AddTo(List<Box> taken, float gap)
    {
        foreach (var label in Labels)
        {
            if (label.IsVisible && label.ScreenBox is { Width: > 0, Height: > 0 } box) taken.Add(box.Inset(-gap));
        }
    }
}
