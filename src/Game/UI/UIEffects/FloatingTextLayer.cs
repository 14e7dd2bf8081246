namespace Quenvell.UI;

/// <summary>Has <see cref="FloatingTexts"/> rise on its widget.</summary>
public sealed class FloatingTextLayer : SceneComponent
{
    private FloatingTexts _texts = null!;

    public void Init(FloatingTexts texts) => _texts = texts;

    protected override void Created() => _texts.Use((Widget)Object);
}
