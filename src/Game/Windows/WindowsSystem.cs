/*
 * Creates one window per registered file as a child of its own object and keeps them in the shared
 * WindowsModel. Window signals arrive directly or through the routes, and OnWindowSignal finds the
 * window by its type, hands the signal to its components and switches it on or off. Closing all
 * windows goes through the same Show, which alone changes the active state and plays the sound.
 * Init must run before Created, which already needs the model, the templates and the bus.
 */
namespace Quenvell.UI;

/// <summary>Makes the windows of all features, and shows and hides them as their signals say.</summary>
public sealed class WindowsSystem : SceneComponent
{
    private WindowsModel _model = null!;
    private IEnumerable<WindowFile> _files = [];
    private IEnumerable<WindowRoute> _routes = [];
    private Templates _templates = null!;
    private SignalBus _signalBus = null!;
    private ILogger<WindowsSystem> _logger = null!;

    internal void Init(WindowsModel model, IEnumerable<WindowFile> files, IEnumerable<WindowRoute> routes, Templates templates, SignalBus signalBus, ILogger<WindowsSystem> logger) =>
        (_model, _files, _routes, _templates, _signalBus, _logger) = (model, files, routes, templates, signalBus, logger);

    /// <summary>
    /// TSignal decides which components are told: only those that implement IOpenedBy for exactly
    /// this type argument get the signal, so a route for a derived signal can reach other
    /// components than the plain WindowSignal does.
    /// </summary>
    internal void OnWindowSignal<TSignal>(TSignal signal) where TSignal : WindowSignal
    {
        if (_model.GetWindow(signal.WindowType) is not { } window)
        {
            _logger.LogError("Window is not found for WindowType: {WindowType}!", signal.WindowType);
            return;
        }

        if (signal.State)
        {
            // Components get the signal before the window is shown, and also when it is already
            // open, so a second signal can change the content of an open window.
            foreach (var component in window.Object.Components) (component as IOpenedBy<TSignal>)?.Open(signal);
            if (!window.IsOpen) Object.Add(window.Object); // What was opened last lies on top.
        }

        Show(window, signal.State);
    }

    protected override void Created()
    {
        _model.Clear();
        // All windows are made before the subscriptions below, so that a signal finds its window
        // in the model.
        foreach (var file in _files) _model.Add(_templates.Create<Window>(file.Key, Object));
        _signalBus.Subscribe<WindowSignal>(OnWindowSignal, Object.Lifetime);
        foreach (var route in _routes) route.Join(_signalBus, this, Object.Lifetime);
        _signalBus.Subscribe<CloseAllWindowsSignal>(CloseAllWindows, Object.Lifetime);
    }

    /// <summary>
    /// Otherwise the model would go on listing windows whose parent object is gone.
    /// </summary>
    protected override void Destroyed() => _model.Clear();

    private void CloseAllWindows()
    {
        foreach (var window in _model.Windows) Show(window, false);
    }

    private void Show(Window window, bool isOpen)
    {
        // Without this check, closing all windows would play a sound for those already closed.
        // With one of five open, only that one gets past this line.
        if (window.Object.Active == isOpen) return;
        window.Object.Active = isOpen;
        if (!window.IsPassing) _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.RemainingButtonsClickSound });
    }
}
