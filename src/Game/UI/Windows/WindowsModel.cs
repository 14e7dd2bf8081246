namespace Quenvell.UI;

/// <summary>All windows of the game, in the order of their features.</summary>
public sealed class WindowsModel
{
    private readonly List<Window> _windows = [];
    private readonly List<Widget> _panels = [];

    public IReadOnlyList<Window> Windows => _windows;

    /// <summary>A window is open that keeps the player from the world.</summary>
    public bool CoversWorld => _windows.Exists(static window => window is { IsOpen: true, IsPassing: false });

    /// <summary>Also one behind which the world goes on, and which covers only the lower edge of the screen.</summary>
    public bool AreAnyOpen => _windows.Exists(static window => window.IsOpen);

    /// <summary>A window is open that the player has to answer before he goes anywhere.</summary>
    public bool AwaitsAnswer => _windows.Exists(static window => window is { IsOpen: true, NeedsAnswer: true });

    /// <summary>One of these also hides it.</summary>
    public bool HidesWorld => _windows.Exists(static window => window is { IsOpen: true, IsPassing: false, ShowsWorld: false });

    /// <summary>The open windows that keep the player from the world, the topmost last.</summary>
    public IReadOnlyList<Window> Stack => _windows is not [{ Object.Parent: { } layer }, ..] ? [] :
        [.. layer.Children.Select(static child => child.Get<Window>()).OfType<Window>().Where(static window => window is { IsOpen: true, IsPassing: false })];

    /// <summary>When the last of them has gone by itself.</summary>
    internal double LeftAt { get; set; } = double.NegativeInfinity;

    /// <summary>The guide explains something along the lower edge of the screen.</summary>
    internal bool AreExplained { get; set; }

    public Window? GetWindow(WindowTypeEnum windowType) => _windows.Find(window => window.WindowType == windowType);

    /// <summary>How many windows lie on the world.</summary>
    public int CountOpen()
    {
        var open = 0;
        foreach (var window in _windows) if (window is { IsOpen: true, IsPassing: false }) open++;
        return open;
    }

    /// <summary>It belongs to another scene and lies over the HUD as a window does.</summary>
    public void AddPanel(Widget panel)
    {
        _panels.Add(panel);
        panel.Lifetime.Ending += () => _panels.Remove(panel);
    }

    /// <summary>Whether a window or such a panel lies there, in pixels.</summary>
    internal bool Cover(in Box box)
    {
        foreach (var panel in _panels)
        {
            if (panel.ActiveInTree && panel.ScreenBox.Meets(box)) return true;
        }

        foreach (var window in _windows)
        {
            if (window.IsOpen && window.Covers(box)) return true;
        }

        return false;
    }

    internal void Add(Window window) => _windows.Add(window);

    internal void Replace(Window old, Window window) => _windows[_windows.IndexOf(old)] = window;

    internal void Clear() => _windows.Clear();
}
