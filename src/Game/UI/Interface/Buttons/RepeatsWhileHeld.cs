namespace Quenvell.UI;

/// <summary>While the player holds the button, it acts again and again, ever faster. They can stop by moving the pointer away.</summary>
public sealed class RepeatsWhileHeld : WidgetComponent<Button>
{
    private const double SecondsBefore = 0.6, SecondsBetween = 0.2, LeastBetween = 0.06;

    /// <summary>Factor on the time between two clicks after each of them.</summary>
    private const double Haste = 0.85;

    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly HoldHint _hint = null!;
    [Service] private readonly GameTime _time = null!;

    private double _next;
    private double _between;

    /// <summary>Whether the next click is still meant. Otherwise the player has to press again.</summary>
    public bool MayRepeat { get; set; } = true;

    protected override void Created()
    {
        Widget.Pressed += () => (_next, _between) = (_time.Elapsed + SecondsBefore, SecondsBetween);
        Widget.Released += () =>
        {
            if (MayRepeat) _hint.CountPress(Widget);
        };
    }

    protected override void Updated()
    {
        if (!MayRepeat || !Widget.IsPressed || _time.Elapsed < _next || !Widget.ScreenBox.Contains(_pointer.Position)) return;
        _next = _time.Elapsed + _between;
        _between = Math.Max(LeastBetween, _between * Haste);
        _hint.Learn();
        Widget.Repeat();
    }
}
