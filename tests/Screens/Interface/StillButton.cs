namespace Quenvell.Screens;

/// <summary>A button that always shows the same state.</summary>
public sealed class StillButton : Button
{
    public bool LooksHover { set => IsHovered = value; }

    public bool LooksPressed { set => IsPressed = value; }
}
