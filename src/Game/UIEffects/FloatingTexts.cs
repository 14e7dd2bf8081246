namespace Quenvell.UI;

/// <summary>Texts such as "+12" that rise from a widget and fade.</summary>
public sealed class FloatingTexts(Tweens tweens, Templates templates, Stage stage)
{
    private const string Template = "UIEffects/FloatingText.xml";
    private const float Rise = 40;
    private const double Seconds = 0.9;

    // Steps that spread over a width without a pattern.
    private const float Scatter = 0.618f;

    private readonly Stack<Label> _idle = [];
    private Widget? _layer;
    private int _rising;

    /// <summary>From below the widget, so that it stays readable, and a little aside if others are still rising.</summary>
    public void Show(string text, Widget from, double delay = 0)
    {
        if (_layer is not { Destroyed: false } || !from.ActiveInTree) return;
        var label = _idle.TryPop(out var idle) ? idle : templates.Create<Label>(Template, _layer);
        var (place, aside) = (from.ScreenBox, (_rising++ * Scatter + 0.5f) % 1 - 0.5f);
        var start = new Vector2(place.Centre.X, place.Bottom) / Canvas.ScaleFor(stage.Screen) + new Vector2(aside * label.Width, Rise);
        label.Text = text;
        label.Jump(new Vector3(start, 0));
        (label.Active, label.Alpha) = (true, 0);
        tweens.Value(0, 1, Seconds, part => Move(label, start, part), label.Lifetime).After(delay).WhenDone(() => Return(label));
    }

    /// <summary>Texts rise on this widget, which fills the screen.</summary>
    internal void Use(Widget layer)
    {
        (_layer, _rising) = (layer, 0);
        _idle.Clear();
    }

    private static void Move(Label label, Vector2 start, float part)
    {
        label.Position = new Vector3(start - new Vector2(0, Rise * part), 0);
        label.Alpha = 1 - part * part;
    }

    private void Return(Label label)
    {
        label.Active = false;
        _rising--;
        _idle.Push(label);
    }
}
