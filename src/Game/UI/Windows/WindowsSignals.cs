namespace Quenvell.UI;

/// <summary>Shows or hides a window. A derived signal belongs to one window, for which it can have data.</summary>
public class WindowSignal
{
    public WindowTypeEnum WindowType;

    /// <summary>Whether the window is shown, not hidden.</summary>
    public bool State;

    public WindowSignal() { }

    /// <summary>A derived signal shows its window, unless <see cref="State"/> is set to false.</summary>
    protected WindowSignal(WindowTypeEnum window) => (WindowType, State) = (window, true);

    public static WindowSignal Open(WindowTypeEnum window) => new() { WindowType = window, State = true };

    public static WindowSignal Close(WindowTypeEnum window) => new() { WindowType = window };
}

/// <summary>Hides all windows. If a button sends the signal, it names its own window.</summary>
public sealed class CloseAllWindowsSignal
{
    public WindowTypeEnum WindowType;
}
