namespace Quenvell.UI;

/// <summary>Makes its widget the layer on which <see cref="FloatingTexts"/> appear.</summary>
public sealed class FloatingTextLayer : WidgetComponent
{
    [Service] private readonly FloatingTexts _texts = null!;

    protected override void Created() => _texts.Use(Widget);
}
