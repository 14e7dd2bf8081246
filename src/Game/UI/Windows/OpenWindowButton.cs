namespace Quenvell.UI;

public sealed class OpenWindowButton : WidgetComponent<Button>
{
    private SignalBus _signalBus = null!;

    public WindowTypeEnum WindowType { get; set; }

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created() => Widget.Clicked += () => _signalBus.Fire(WindowSignal.Open(WindowType));
}
