namespace Quenvell.UI;

/// <summary>Shows or hides a window. A derived signal belongs to one window, for which it can have data.</summary>
public class WindowSignal(WindowTypeEnum window)
{
    public readonly WindowTypeEnum WindowType = window;

    /// <summary>Whether the window is shown, not hidden.</summary>
    public bool State = true;

    public static WindowSignal Open(WindowTypeEnum window) => new(window);

    public static WindowSignal Close(WindowTypeEnum window) => new(window) { State = false };
}

/// <summary>Hides all windows, except those that need an answer.</summary>
public sealed class CloseAllWindowsSignal;
