namespace Quenvell.UI;

/// <summary>All windows of the game, in the order of their features.</summary>
public sealed class WindowsModel
{
    private readonly List<Window> _windows = [];
    private readonly List<Widget> _panels = [];

    public IReadOnlyList<Window> Windows => _windows;

    /// <summary>Whether an open window keeps the player from the world.</summary>
    public bool CoversWorld => _windows.Exists(static window => window is { IsOpen: true, IsPassing: false });

    /// <summary>Whether any window is open, including short messages that don't keep the player from the world.</summary>
    public bool AreAnyOpen => _windows.Exists(static window => window.IsOpen);

    /// <summary>Whether an open window needs an answer before the player can do anything else.</summary>
    public bool AwaitsAnswer => _windows.Exists(static window => window is { IsOpen: true, NeedsAnswer: true });

    /// <summary>Whether an open window hides the world, and not only keeps the player from it.</summary>
    public bool HidesWorld => _windows.Exists(static window => window is { IsOpen: true, IsPassing: false, ShowsWorld: false });

    /// <summary>The open windows that keep the player from the world. The topmost one is the last.</summary>
    public IReadOnlyList<Window> Stack => _windows is not [{ Object.Parent: { } layer }, ..] ? [] :
        [.. layer.Children.Select(static child => child.Get<Window>()).OfType<Window>().Where(static window => window is { IsOpen: true, IsPassing: false })];

    /// <summary>The topmost of these windows, or null.</summary>
    public Window? Top
    {
        get
        {
            if (_windows is not [{ Object.Parent: { } layer }, ..]) return null;
            for (var i = layer.Children.Count - 1; i >= 0; i--)
            {
                if (layer.Children[i].Get<Window>() is { IsOpen: true, IsPassing: false } top) return top;
            }

            return null;
        }
    }

    public Window? GetWindow(WindowTypeEnum windowType) =>
        _windows.Find(windowType, static (window, windowType) => window.WindowType == windowType);

    /// <summary>Returns the number of open windows that keep the player from the world.</summary>
    public int CountOpen()
    {
        var open = 0;
        foreach (var window in _windows) if (window is { IsOpen: true, IsPassing: false }) open++;
        return open;
    }

    /// <summary>Adds a panel of another scene that covers the HUD like a window.</summary>
    public void AddPanel(Widget panel)
    {
        _panels.Add(panel);
        panel.Lifetime.Ending += () => _panels.Remove(panel);
    }

    /// <summary>Returns whether a window or an added panel overlaps this area of the screen, in pixels.</summary>
    internal bool IsAnyOver(in Box box)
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
