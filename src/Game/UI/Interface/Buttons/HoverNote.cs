namespace Quenvell.UI;

/// <summary>
/// Shows what a widget has to say (<see cref="IHoverText"/>) when the pointer comes to rest on it. It isn't shown if the widget itself has come under the
/// pointer, for example in a new window.
/// </summary>
public sealed class HoverNote : ButtonNote
{
    private const double SecondsToRest = 0.35;

    [Content] private readonly Label _text = null!;

    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Widget? _hovered;
    private Vector2 _position;
    private double _since;

    /// <summary>Whether the player has pressed the widget, or another note says the same.</summary>
    private bool _isAnswered;

    protected override bool IsOptional => true;

    protected override double SecondsToRead => double.PositiveInfinity;

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<NoteSignal>(Answer, Object.Lifetime);
    }

    protected override void Updated()
    {
        var hasMoved = _pointer.Position != _position;
        _position = _pointer.Position;
        if (hasMoved) _since = _time.Elapsed;
        if (_pointer.Hovered != _hovered)
        {
            _hovered = _pointer.Hovered;
            if (!hasMoved) _since = double.PositiveInfinity;
            _isAnswered = false;
            Hide();
        }
        else if (!IsShown && !_isAnswered && _time.Elapsed >= _since + SecondsToRest)
        {
            _since = double.PositiveInfinity;
            Tell();
        }

        if (_hovered is Button { IsPressed: true }) Answer();
        base.Updated();
        if (IsShown && !_isAnswered) Tell();
    }

    /// <summary>Shows what the widget says, which can change while the pointer rests on it.</summary>
    private void Tell()
    {
        var text = _hovered?.Get<IHoverText>()?.TellHovered() ?? "";
        if (IsShown && text == _text.Text) return;
        _text.Text = text;
        if (text.Length > 0) ShowBeside(_hovered!);
        else Hide();
    }

    private void Answer()
    {
        _isAnswered = true;
        Hide();
    }
}
