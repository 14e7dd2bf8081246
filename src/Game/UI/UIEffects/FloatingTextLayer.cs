namespace Quenvell.UI;

/// <summary>Makes its widget the layer on which <see cref="FloatingTexts"/> appear.</summary>
public sealed class FloatingTextLayer : WidgetComponent
{
    private FloatingTexts _texts = null!;

    public void Init(FloatingTexts texts) => _texts = texts;

    protected override void Created() => _texts.Use(Widget);
}
