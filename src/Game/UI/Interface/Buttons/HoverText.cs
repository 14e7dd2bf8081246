namespace Quenvell.UI;

/// <summary>Says more about a sign while the pointer rests on it.</summary>
public sealed class HoverText : WidgetComponent, IHoverText
{
    public string Text { get; set; } = "";

    public string TellHovered() => Text;
}
