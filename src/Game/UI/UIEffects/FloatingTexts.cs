namespace Quenvell.UI;

/// <summary>Shows texts such as "+12" that rise from a widget or a place in the world.</summary>
public sealed class FloatingTexts(Templates templates, Stage stage, SeededRandom random)
{
    private const string Template = "UIEffects/FloatingText.xml";
    private const float LargeScale = 1.7f;
    private const float WidthInRow = 96;
    private const float IconInRow = 34;
    private const float LetterInRow = 16;
    private const float Height = 32;

    private readonly Stack<FloatingText> _idle = [];
    private Widget? _layer;

    /// <summary>Shows a text that rises to the lower edge of a widget.</summary>
    /// <param name="isScattered">Whether the text moves to the side by chance, so that several can be read.</param>
    public void Show(string text, Widget at, bool isScattered = false)
    {
        if (!at.ActiveInTree) return;
        var box = at.ScreenBox;
        var aside = isScattered ? (random.Part() - 0.5f) * box.Width : 0;
        Rise(text, null, new Vector2(box.Centre.X + aside, box.Bottom) / Canvas.ScaleFor(stage.Screen), 1, at);
    }

    /// <summary>Shows several texts side by side, above a point of the screen.</summary>
    public void ShowRow(IReadOnlyCollection<(string Text, Sprite Icon)> texts, Vector2 from, float scale = 1)
    {
        var width = Math.Max(WidthInRow, IconInRow + LetterInRow * texts.Max(static text => text.Text.Length)) * scale;
        var place = from / Canvas.ScaleFor(stage.Screen) - new Vector2(width * (texts.Count - 1) / 2, FloatingText.Rise + Height);
        foreach (var (text, icon) in texts)
        {
            Rise(text, icon, place, scale);
            place.X += width;
        }
    }

    /// <summary>Shows a large text at a place in the world, for rare events.</summary>
    public void ShowLarge(string text, Vector3 at, Sprite? icon = null)
    {
        if (stage.Main is { } camera) Rise(text, icon, camera.View.ToScreen(at) / Canvas.ScaleFor(stage.Screen), LargeScale);
    }

    /// <summary>Sets the widget on which texts appear. It must fill the screen.</summary>
    internal void Use(Widget layer)
    {
        _layer = layer;
        _idle.Clear();
    }

    private void Rise(string text, Sprite? icon, Vector2 place, float scale, Widget? at = null)
    {
        if (_layer is not { Destroyed: false }) return;
        var floating = _idle.TryPop(out var idle) ? idle : templates.Create<FloatingText>(Template, _layer);
        floating.Play(text, icon, place, scale, at, () => _idle.Push(floating));
    }
}
