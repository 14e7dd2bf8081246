namespace Corvamere.Engine;

/// <summary>How a widget appears when it is switched on. The widget can be used at once, even while it still moves.</summary>
public enum Entrance
{
    None,

    /// <summary>
    /// Fades in and grows out of the point that the player has just pressed. When switched off, the widget shrinks back to that point and fades out.
    /// </summary>
    Window,

    /// <summary>Fades in after the previous siblings.</summary>
    Item,

    /// <summary>Swings to its full size.</summary>
    Badge,
}
