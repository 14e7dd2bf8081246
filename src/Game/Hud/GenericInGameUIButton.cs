namespace Quenvell.UI;

/// <summary>Makes its button open and close a window, and light up while that is open.</summary>
public sealed class GenericInGameUIButton : SceneComponent
{
    private SignalBus _signalBus = null!;
    private Styles _styles = null!;
    private bool _state;

    public WindowTypeEnum WindowType { get; set; }

    public void Init(SignalBus signalBus, Styles styles) => (_signalBus, _styles) = (signalBus, styles);

    protected override void Created() => ((Button)Object).Clicked += OpenWindow;

    protected override void Enabled()
    {
        _signalBus.Subscribe<CloseAllWindowsSignal>(OnCloseWindow, WhileEnabled);
        _signalBus.Subscribe<WindowSignal>(OnWindowSignalClose, WhileEnabled);
    }

    private void OpenWindow()
    {
        // Says first what the click means for this button: others go off, this one turns.
        _signalBus.Fire(new CloseAllWindowsSignal { WindowType = WindowType });
        _signalBus.Fire(new WindowSignal { WindowType = WindowType, State = _state });
    }

    private void OnCloseWindow(CloseAllWindowsSignal signal) => Show(signal.WindowType == WindowType && !_state);

    private void OnWindowSignalClose(WindowSignal signal)
    {
        if (signal.WindowType == WindowType) Show(signal.State);
    }

    private void Show(bool isOpen)
    {
        if (_state == isOpen) return;
        _state = isOpen;
        _styles.Apply(Object, isOpen ? "button.menu.open" : "button.menu");
    }
}
