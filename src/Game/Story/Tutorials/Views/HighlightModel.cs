namespace Quenvell.UI;

/// <summary>The current highlight of a lesson, and what lessons can point at besides the fixed parts of the interface.</summary>
public sealed class HighlightModel
{
    /// <summary>Whether an element is highlighted.</summary>
    public bool IsOn { get; internal set; }

    /// <summary>The highlighted element that can be seen and pressed now, or null.</summary>
    public Widget? Target { get; internal set; }

    internal List<CustomTutorialHighlight> Markers { get; } = [];
}
