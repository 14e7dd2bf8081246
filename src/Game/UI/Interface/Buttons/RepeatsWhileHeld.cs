namespace Quenvell.UI;

/// <summary>While the player holds the button, it acts again and again. They can stop by moving the pointer away.</summary>
public sealed class RepeatsWhileHeld : WidgetComponent<Button>
{
    private const double SecondsBefore = 0.6, SecondsBetween = 0.2;

    private CanvasPointer _pointer = null!;
    private GameTime _time = null!;
    private double _next;

    /// <summary>Whether the next click is still meant. Otherwise the player has to press again.</summary>
    public bool MayRepeat { get; set; } = true;

    public void Init(CanvasPointer pointer, GameTime time) => (_pointer, _time) = (pointer, time);

    protected override void Created() => Widget.Pressed += () => _next = _time.Elapsed + SecondsBefore;

    protected override void Updated()
    {
        if (!MayRepeat || !Widget.IsPressed || _time.Elapsed < _next || !Widget.ScreenBox.Contains(_pointer.Position)) return;
        _next = _time.Elapsed + SecondsBetween;
        Widget.Repeat();
    }
}
