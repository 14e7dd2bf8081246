namespace Quenvell.UI;

/// <summary>What lessons can point at besides the fixed parts of the interface, and whether they do so now.</summary>
public sealed class HighlightModel
{
    /// <summary>One element is highlighted; nothing else can be pressed, and no key may take it away.</summary>
    public bool IsOn { get; internal set; }

    /// <summary>It is not only shown for a while.</summary>
    public bool WaitsForPress { get; internal set; }

    /// <summary>What can be seen and pressed now.</summary>
    public Widget? Target { get; internal set; }

    internal List<CustomTutorialHighlight> Markers { get; } = [];
}
