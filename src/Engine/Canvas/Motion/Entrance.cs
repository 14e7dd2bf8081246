namespace Corvamere.Engine;

/// <summary>How a widget comes into sight when it is switched on. Only its looks take time: it can be used at once.</summary>
public enum Entrance
{
    None,

    /// <summary>Grows a little, fades in and rises; leaves its fading picture behind when it is switched off.</summary>
    Window,

    /// <summary>Fades in after those of its siblings that come before it.</summary>
    Item,

    /// <summary>Swings to its size, as a badge does.</summary>
    Badge,
}
