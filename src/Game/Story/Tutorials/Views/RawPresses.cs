namespace Quenvell.UI;

/// <summary>What the player presses in this tick, whatever element handles the press.</summary>
internal sealed class RawPresses(IHost host)
{
    /// <summary>Where the player has released the left mouse button, or null.</summary>
    public Vector2? LetGoAt => host.FindEvent(static input => input is { Kind: InputEventKind.PointerUp, Key: Key.MouseLeft })?.Position;

    /// <summary>Whether a mouse button was pressed anywhere else than on this widget.</summary>
    public bool AreBeside(Widget? widget)
    {
        foreach (ref readonly var input in host.Events)
        {
            if (input.Kind == InputEventKind.PointerDown && widget?.ScreenBox.Contains(input.Position) is not true) return true;
        }

        return false;
    }
}
