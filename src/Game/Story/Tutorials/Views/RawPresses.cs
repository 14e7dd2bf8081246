namespace Quenvell.UI;

/// <summary>What the player presses in this tick, whoever it is meant for.</summary>
internal sealed class RawPresses(IHost host)
{
    /// <summary>Enter, or what does the same.</summary>
    public bool AreConfirming
    {
        get
        {
            foreach (ref readonly var input in host.Events)
            {
                if (input is { Kind: InputEventKind.KeyDown, Again: false } && PressedByKeys.IsConfirming(input.Key)) return true;
            }

            return false;
        }
    }

    /// <summary>Where he has let go of the mouse.</summary>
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

    /// <summary>He presses something else than what is lit, or sends the lesson away.</summary>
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
