namespace Quenvell.UI;

/// <summary>What lessons can point at besides the fixed parts of the interface, and whether they do so now.</summary>
public sealed class HighlightModel
{
    /// <summary>One element is highlighted; nothing else can be pressed, and no key may take it away.</summary>
    public bool IsOn { get; internal set; }

    /// <summary>The player may close the window of what is highlighted, and learns it later.</summary>
    public bool MayClose { get; internal set; }

    /// <summary>Since when it waits for a press. Null if it is only shown for a while.</summary>
    public double? AskedAt { get; internal set; }

    /// <summary>What can be seen and pressed now.</summary>
    public Widget? Target { get; internal set; }

    internal List<CustomTutorialHighlight> Markers { get; } = [];
}
