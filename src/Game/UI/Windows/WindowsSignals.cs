namespace Quenvell.UI;

/// <summary>Shows or hides a window. Signals with a payload for a window derive from it.</summary>
public class WindowSignal
{
    public WindowTypeEnum WindowType;

    public bool State;
}

/// <summary>Hides every window, on behalf of one if that is named.</summary>
public sealed class CloseAllWindowsSignal
{
    public WindowTypeEnum WindowType;
}
