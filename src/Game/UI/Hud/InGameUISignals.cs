namespace Quenvell.UI;

/// <summary>Lets the buttons on the screen be pressed, or not.</summary>
public sealed class InGameUIInteractableSignal
{
    public bool IsEnabled;
}

/// <summary>Shows or hides everything around the world's picture.</summary>
public sealed class ToggleInGameUISignal
{
    public bool IsEnabled;
}

/// <summary>Hides the left menu or brings it back.</summary>
public sealed class HideLeftMenuSignal
{
    public bool HideLeftMenu;
}

/// <summary>Hides the right menu or brings it back.</summary>
public sealed class HideRightMenuSignal
{
    public bool HideRightMenu;
}

/// <summary>Opens what lies behind the menu button, if that can be pressed.</summary>
public sealed class OpenMenuSignal;
