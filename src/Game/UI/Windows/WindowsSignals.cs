namespace Quenvell.UI;

/// <summary>Shows or hides a window. Signals with data for a window are derived from this one.</summary>
public class WindowSignal
{
    public WindowTypeEnum WindowType;

    /// <summary>Whether the window is shown, not hidden.</summary>
    public bool State;

    public static WindowSignal Open(WindowTypeEnum window) => new() { WindowType = window, State = true };

    public static WindowSignal Close(WindowTypeEnum window) => new() { WindowType = window };
}

/// <summary>Hides all windows. If a button sends the signal, it names its own window.</summary>
public sealed class CloseAllWindowsSignal
{
    public WindowTypeEnum WindowType;
}
