namespace Quenvell.UI;

/// <summary>Shows texts such as "+12" that rise from a widget or a place in the world.</summary>
public sealed class FloatingTexts(Templates templates, SignRoom room, Stage stage, GameTime time)
{
    private const string Template = "UIEffects/FloatingText.xml";
    private const float Aside = 90;
    private const float LargeScale = 1.7f;
    private const float WidthInRow = 96;
    private const float IconInRow = 34;
    private const float LetterInRow = 16;
    private const float Height = 32;

    /// <summary>Seconds between two texts at the same place, and number of texts for which a new one waits at most.</summary>
    private const double SecondsApart = 0.55, MostWaiting = 2;

    private const float SamePlace = 20;

    // The golden ratio. Its multiples are spread evenly, without a visible pattern.
    private const float Scatter = 0.618f;

    private readonly Stack<FloatingText> _idle = [];
    private readonly List<FloatingText> _rising = [];
    private Widget? _layer;

    /// <summary>
    /// Shows a text below a widget. The text rises to the widget's edge but doesn't cover it. By default it has the widget's icon. Texts at the same widget
    /// follow each other. If there are several rows of balances, the text stays below all of them.
    /// </summary>
    public void Show(string text, Widget at, double delay = 0, Sprite? icon = null)
    {
        if (!at.ActiveInTree) return;
        var above = at.GetInParents<HudPart>() is { IsAbove: true, Object: Widget rows } ? rows : at;
        var place = new Vector2(at.ScreenBox.Centre.X, above.ScreenBox.Bottom) / Canvas.ScaleFor(stage.Screen);
        var begin = time.Elapsed + delay;
        foreach (var other in _rising)
        {
            if (Vector2.Distance(other.End, place) < SamePlace) begin = Math.Max(begin, other.Begin + SecondsApart);
        }

        Rise(text, icon ?? (at.Find("Icon") as Image)?.Sprite, place, Math.Min(begin - time.Elapsed, delay + MostWaiting * SecondsApart), 1, at);
    }

    /// <summary>Shows several texts side by side, above a point of the screen.</summary>
    public void ShowRow(IReadOnlyCollection<(string Text, Sprite Icon)> texts, Vector2 from, float scale = 1)
    {
        var width = Math.Max(WidthInRow, IconInRow + LetterInRow * texts.Max(static text => text.Text.Length)) * scale;
        var place = MakeRoom(from / Canvas.ScaleFor(stage.Screen) - new Vector2(0, FloatingText.Rise + Height), texts.Count * width, scale);
        place.X -= width * (texts.Count - 1) / 2;
        foreach (var (text, icon) in texts)
        {
            Rise(text, icon, place, 0, scale);
            place.X += width;
        }
    }

    /// <summary>Shows a large text at a place in the world, for rare events.</summary>
    public void ShowLarge(string text, Vector3 at, Sprite? icon = null)
    {
        if (stage.Main is not { } camera) return;
        var place = camera.View.ToScreen(at) / Canvas.ScaleFor(stage.Screen);
        var others = _rising.Count(other => Vector2.Distance(other.End, place) < Aside);
        place.X += Aside * ((others * Scatter + 0.5f) % 1 - 0.5f);
        Rise(text, icon, MakeRoom(place, WidthInRow * LargeScale, LargeScale), 0, LargeScale);
    }

    /// <summary>Sets the widget on which texts appear. It must fill the screen.</summary>
    internal void Use(Widget layer)
    {
        _layer = layer;
        _idle.Clear();
        _rising.Clear();
    }

    /// <summary>Returns an end for a text from which it covers nothing important on its way.</summary>
    private Vector2 MakeRoom(Vector2 end, float width, float scale)
    {
        var toScreen = Canvas.ScaleFor(stage.Screen);
        var way = new Box(end.X - width / 2, end.Y, width, FloatingText.Rise + Height * scale);
        return end + room.FindWay(new Box(way.Position * toScreen, way.Size * toScreen), SignRank.Number) / toScreen;
    }

    private void Rise(string text, Sprite? icon, Vector2 place, double delay, float scale, Widget? at = null)
    {
        if (_layer is not { Destroyed: false }) return;
        var floating = _idle.TryPop(out var idle) ? idle : templates.Create<FloatingText>(Template, _layer);
        _rising.Add(floating);
        floating.Begin = time.Elapsed + delay;
        floating.Play(text, icon, place, scale, delay, at, () =>
        {
            _rising.Remove(floating);
            _idle.Push(floating);
        });
    }
}
