namespace Quenvell.UI;

/// <summary>Creates the windows of all features, and shows and hides them when their signals are fired.</summary>
public sealed class WindowsSystem : SceneComponent
{
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly IEnumerable<WindowFile> _files = [];
    [Service] private readonly IEnumerable<WindowRoute> _routes = [];
    [Service] private readonly ContentFiles _content = null!;
    [Service] private readonly Templates _templates = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly ILogger<WindowsSystem> _logger = null!;

    internal void OnWindowSignal<TSignal>(TSignal signal) where TSignal : WindowSignal
    {
        if (_windows.GetWindow(signal.WindowType) is not { } window)
        {
            _logger.LogError("Window is not found for WindowType: {WindowType}!", signal.WindowType);
            return;
        }

        if (signal.State)
        {
            if (window is { IsOld: true, IsOpen: false }) window = Renew(window);
            foreach (var component in window.Object.Components) (component as IOpenedBy<TSignal>)?.Open(signal);
            if (!window.IsOpen) Object.Add(window.Object); // The window that was opened last lies on top.
        }

        window.Object.Active = signal.State;
    }

    protected override void Created()
    {
        _windows.Clear();
        foreach (var file in _files)
        {
            if (Make(file.Key) is { } window) _windows.Add(window);
        }

        _content.Changed += OnContentChanged;
        _signalBus.Subscribe<WindowSignal>(OnWindowSignal, Object.Lifetime);
        foreach (var route in _routes) route.Join(_signalBus, this, Object.Lifetime);
        _signalBus.Subscribe<CloseAllWindowsSignal>(CloseAllWindows, Object.Lifetime);
    }

    protected override void Destroyed()
    {
        _content.Changed -= OnContentChanged;
        _windows.Clear();
    }

    private Window? Make(string file)
    {
        var window = _templates.TryCreate(file, Object)?.Get<Window>();
        window?.File = file;
        return window;
    }

    /// <summary>Changed windows are created again when they are opened the next time, so that designers see their changes.</summary>
    private void OnContentChanged(string file)
    {
        foreach (var window in _windows.Windows) window.IsOld = true;
    }

    private Window Renew(Window old)
    {
        if (Make(old.File) is not { } window) return old;
        _windows.Replace(old, window);
        old.Object.Destroy();
        return window;
    }

    /// <summary>A window that opens because another one closes stays open, such as the result of a run in the memory game.</summary>
    private void CloseAllWindows()
    {
        foreach (var window in _windows.Windows.Where(static window => window is { IsOpen: true, NeedsAnswer: false }).ToList()) window.Object.Active = false;
    }
}
