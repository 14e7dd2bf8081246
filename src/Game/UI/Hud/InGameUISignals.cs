namespace Quenvell.UI;

/// <summary>Shows or hides the whole HUD.</summary>
public sealed class ToggleInGameUISignal
{
    public bool IsEnabled;
}
