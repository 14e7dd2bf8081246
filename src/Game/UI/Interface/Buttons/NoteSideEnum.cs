namespace Quenvell.UI;

/// <summary>The side of its button on which a note stands if there is room.</summary>
public enum NoteSideEnum
{
    /// <summary>Prices are usually above buttons.</summary>
    Below,

    Above,

    /// <summary>The note stands there even if it must cover something.</summary>
    Right,
}
