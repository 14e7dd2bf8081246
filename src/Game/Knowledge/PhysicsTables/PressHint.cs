namespace Quenvell.Game;

/// <summary>Explains what a click on a collection table does, until the player has tried it.</summary>
public sealed class PressHint : WidgetComponent
{
    private const float FadePerSecond = 3;

    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private bool _isUnderstood;

    public void Init(SignalBus signalBus, GameTime time) => (_signalBus, _time) = (signalBus, time);

    protected override void Created() => _signalBus.Subscribe<OpenElementInfoSignal>(() => _isUnderstood = true, Object.Lifetime);

    protected override void Updated()
    {
        if (_isUnderstood) Widget.Alpha = Math.Max(0, Widget.Alpha - FadePerSecond * _time.Delta);
    }
}
