namespace Quenvell.UI;

/// <summary>Makes its button open and close a window, and light up while that is open.</summary>
public class GenericInGameUIButton : SceneComponent
{
    private WindowsModel _windows = null!;
    private Styles _styles = null!;
    private bool _state;

    public WindowTypeEnum WindowType { get; set; }

    protected SignalBus SignalBus { get; private set; } = null!;

    public void Init(SignalBus signalBus, WindowsModel windows, Styles styles) => (SignalBus, _windows, _styles) = (signalBus, windows, styles);

    protected override void Created() => ((Button)Object).Clicked += OpenWindow;

    /// <summary>The window may have come or gone while the button was hidden.</summary>
    protected override void Enabled()
    {
        Show(_windows.GetWindow(WindowType) is { IsOpen: true });
        SignalBus.Subscribe<CloseAllWindowsSignal>(OnCloseWindow, WhileEnabled);
        SignalBus.Subscribe<WindowSignal>(OnWindowSignalClose, WhileEnabled);
    }

    /// <summary>Opens or closes the window.</summary>
    protected virtual void Send(bool isOpen) => SignalBus.Fire(new WindowSignal { WindowType = WindowType, State = isOpen });

    private void OpenWindow()
    {
        // Says first what the click means for this button: others go off, this one turns.
        SignalBus.Fire(new CloseAllWindowsSignal { WindowType = WindowType });
        Send(_state);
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
