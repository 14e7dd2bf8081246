namespace Quenvell.UI;

/// <summary>Creates the windows of all features, and shows and hides them when their signals are fired.</summary>
public sealed class WindowsSystem : SceneComponent
{
    [Content] private readonly WindowShade _shade = null!;
    [Content] private readonly Button _worldCover = null!;

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly IEnumerable<WindowFile> _files = [];
    [Service] private readonly IEnumerable<WindowRoute> _routes = [];
    [Service] private readonly ContentFiles _content = null!;
    [Service] private readonly Templates _templates = null!;
    [Service] private readonly FeatureScenes _scenes = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly ILogger<WindowsSystem> _logger = null!;

    private bool _wasInScene; // Whether a scene had replaced the game in the last tick.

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
        _shade.Pressed += CloseTopmost;
        _worldCover.Clicked += LeaveForWorld;
        _signalBus.Subscribe<WindowSignal>(OnWindowSignal, Object.Lifetime);
        foreach (var route in _routes) route.Join(_signalBus, this, Object.Lifetime);
        _signalBus.Subscribe<CloseAllWindowsSignal>(CloseAllWindows, Object.Lifetime);
    }

    /// <summary>Plays a single sound for all windows that open or close in a tick. A window that closes and opens again at once makes no sound.</summary>
    protected override void LateUpdated()
    {
        var (isHeard, hasChanged) = (false, _wasInScene != _scenes.AreShown);
        _wasInScene = _scenes.AreShown;
        for (var i = 0; i < _windows.Windows.Count; i++)
        {
            var window = _windows.Windows[i];
            if (window.WasOpen == window.Object.Active) continue;
            window.WasOpen = window.Object.Active;
            hasChanged = true;
            isHeard |= !window.IsPassing;
        }

        if (hasChanged) ShadeLowerWindows();
        if (isHeard) _signalBus.PlaySound(AudioClipTypeEnum.RemainingButtonsClickSound);
    }

    protected override void Destroyed()
    {
        _content.Changed -= OnContentChanged;
        _windows.Clear();
    }

    private void ShadeLowerWindows()
    {
        var open = _windows.Stack;
        _shade.Cover(open.SkipLast(1).Select(static window => window.Object).OfType<Panel>(), _scenes.AreShown && open.Count > 0);
        if (!_shade.Active) return;
        Object.Add(_shade); // The shade is moved to the end first. Otherwise it would change the index of the topmost window, which is searched for next.
        Object.Add(_shade, Object.Children.ToList().IndexOf(open[^1].Object));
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

    /// <summary>If the world is visible next to the window, the player may only have wanted to look around.</summary>
    private void LeaveForWorld()
    {
        if (_windows.HidesWorld) CloseTopmost();
    }

    /// <summary>
    /// Closes the topmost window because the player has pressed beside it. This only works if the window has a close button; others need an answer.
    /// </summary>
    private void CloseTopmost()
    {
        if (_windows.Top is { NeedsAnswer: false } top && top.Object.GetInChildren<CloseWindowButton>() is { Object.ActiveInTree: true })
            _signalBus.Fire(WindowSignal.Close(top.WindowType));
    }

    /// <summary>A window that opens because another one closes stays open, such as the result of a run in the memory game.</summary>
    private void CloseAllWindows()
    {
        foreach (var window in _windows.Windows.Where(static window => window is { Object.Active: true, NeedsAnswer: false }).ToList())
            window.Object.Active = false;
    }
}
