namespace Quenvell.UI;

/// <summary>Locks or unlocks the buttons of the HUD.</summary>
public sealed class InGameUIInteractableSignal
{
    public bool IsEnabled;
}

/// <summary>Shows or hides the whole HUD.</summary>
public sealed class ToggleInGameUISignal
{
    public bool IsEnabled;
}

/// <summary>Hides the left menu or shows it again.</summary>
public sealed class HideLeftMenuSignal
{
    public bool HideLeftMenu;
}

/// <summary>Hides the right menu or shows it again.</summary>
public sealed class HideRightMenuSignal
{
    public bool HideRightMenu;
}
