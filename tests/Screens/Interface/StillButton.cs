namespace Quenvell.Screens;

/// <summary>A button that shows one of its states for good.</summary>
public sealed class StillButton : Button
{
    public bool LooksHover { set => IsHovered = value; }

    public bool LooksPressed { set => IsPressed = value; }
}
