namespace Quenvell.UI;

/// <summary>Shows or hides a window. Signals with data for a window are derived from this one.</summary>
public class WindowSignal
{
    public WindowTypeEnum WindowType;

    public bool State;
}

/// <summary>Hides all windows. If a button sends the signal, it names its own window.</summary>
public sealed class CloseAllWindowsSignal
{
    public WindowTypeEnum WindowType;
}
