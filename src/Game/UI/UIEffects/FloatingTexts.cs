namespace Quenvell.UI;

/// <summary>Shows texts such as "+12" that rise to a widget.</summary>
public sealed class FloatingTexts(Templates templates, Stage stage, SeededRandom random)
{
    private const string Template = "UIEffects/FloatingText.xml";

    private readonly Stack<FloatingText> _idle = [];
    private Widget? _layer;

    /// <summary>Shows a text that rises to the middle of a widget.</summary>
    /// <param name="isScattered">Whether the text moves to the side by chance, so that several can be read.</param>
    public void Show(string text, Widget at, bool isScattered = false)
    {
        if (!at.ActiveInTree || _layer is not { Destroyed: false }) return;
        var box = at.ScreenBox;
        var aside = isScattered ? (random.Part() - 0.5f) * box.Width : 0;
        var floating = _idle.TryPop(out var idle) ? idle : templates.Create<FloatingText>(Template, _layer);
        floating.Play(text, (box.Centre + new Vector2(aside, 0)) / Canvas.ScaleFor(stage.Screen), at, () => _idle.Push(floating));
    }

    /// <summary>Sets the widget on which texts appear. It must fill the screen.</summary>
    internal void Use(Widget layer)
    {
        _layer = layer;
        _idle.Clear();
    }
}
