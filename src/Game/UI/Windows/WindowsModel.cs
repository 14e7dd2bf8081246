namespace Quenvell.UI;

/// <summary>All windows of the game, in the order of their features.</summary>
public sealed class WindowsModel
{
    private readonly List<Window> _windows = [];

    public IReadOnlyList<Window> Windows => _windows;

    /// <summary>Whether an open window lies before the world.</summary>
    public bool HidesWorld => _windows.Exists(static window => window is { IsOpen: true, ShowsWorld: false });

    /// <summary>Whether windows leave room for a text at the bottom, because somebody is talking to the player.</summary>
    public bool HaveTextBelow { get; set; }

    public Window? GetWindow(WindowTypeEnum windowType) =>
        _windows.Find(windowType, static (window, windowType) => window.WindowType == windowType);

    internal void Add(Window window) => _windows.Add(window);

    internal void Replace(Window old, Window window) => _windows[_windows.IndexOf(old)] = window;

    internal void Clear() => _windows.Clear();
}
