namespace Quenvell.UI;

/// <summary>What the player presses in this tick, whatever element handles the press.</summary>
internal sealed class RawPresses(IHost host)
{
    /// <summary>Whether Enter or a key with the same meaning was pressed.</summary>
    public bool AreConfirming
    {
        get
        {
            foreach (ref readonly var input in host.Events)
            {
                if (input is { Kind: InputEventKind.KeyDown, Again: false } && KeyPointer.IsConfirming(input.Key)) return true;
            }

            return false;
        }
    }

    /// <summary>Where the player has released the left mouse button, or null.</summary>
    public Vector2? LetGoAt
    {
        get
        {
            Vector2? place = null;
            foreach (ref readonly var input in host.Events)
            {
                if (input is { Kind: InputEventKind.PointerUp, Key: Key.MouseLeft }) place = input.Position;
            }

            return place;
        }
    }

    /// <summary>Whether Escape or the matching button of the gamepad was pressed.</summary>
    public bool AreEscaping
    {
        get
        {
            foreach (ref readonly var input in host.Events)
            {
                if (input is { Kind: InputEventKind.KeyDown, Key: Key.Escape or Key.PadEast }) return true;
            }

            return false;
        }
    }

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
