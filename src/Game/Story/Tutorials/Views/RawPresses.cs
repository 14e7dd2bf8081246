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

    /// <summary>Whether the player presses something else than the highlighted element, or a key that sends the lesson away.</summary>
    public bool AreForOther(Widget? lit)
    {
        foreach (ref readonly var input in host.Events)
        {
            var isForOther = input.Kind switch
            {
                InputEventKind.PointerDown => lit?.ScreenBox.Contains(input.Position) is not true,
                InputEventKind.KeyDown => input.Key is Key.Escape or Key.PadEast,
                _ => false,
            };
            if (isForOther) return true;
        }

        return false;
    }
}
