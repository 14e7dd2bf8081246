namespace Quenvell.UI;

/// <summary>Shows a reminder for a few seconds.</summary>
public sealed class NotificationView : SceneComponent
{
    private const float SecondsToRead = 7;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _text = null!;

    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private float _secondsLeft;

    public void Init(SignalBus signalBus, GameTime time) => (_signalBus, _time) = (signalBus, time);

    protected override void Created()
    {
        _signalBus.Subscribe<NotificationDueSignal>(Show, Object.Lifetime);
        Object.Active = false;
    }

    protected override void Updated()
    {
        _secondsLeft -= _time.Delta;
        if (_secondsLeft <= 0) Object.Active = false;
    }

    private void Show(NotificationDueSignal signal)
    {
        _title.Text = signal.Title;
        _text.Text = signal.Text;
        _secondsLeft = SecondsToRead;
        Object.Active = true;
    }
}
