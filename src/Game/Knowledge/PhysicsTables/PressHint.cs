namespace Quenvell.Game;

/// <summary>Explains what a click on a collection table does, until the player has tried it.</summary>
public sealed class PressHint : WidgetComponent
{
    private const float FadePerSecond = 3;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private bool _isUnderstood;

    protected override void Created() => _signalBus.Subscribe<OpenElementInfoSignal>(() => _isUnderstood = true, Object.Lifetime);

    protected override void Updated()
    {
        if (_isUnderstood) Widget.Alpha = Math.Max(0, Widget.Alpha - FadePerSecond * _time.Delta);
    }
}
