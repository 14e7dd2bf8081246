namespace Corvamere.Engine;

/// <summary>How a widget comes into sight when it is switched on. Only its looks take time: it can be used at once.</summary>
public enum Entrance
{
    None,

    /// <summary>Grows out of what the player has just pressed and fades in. Switched off, it leaves its fading picture behind, which goes back there.</summary>
    Window,

    /// <summary>Fades in after those of its siblings that come before it.</summary>
    Item,

    /// <summary>Swings to its size, as a badge does.</summary>
    Badge,
}
