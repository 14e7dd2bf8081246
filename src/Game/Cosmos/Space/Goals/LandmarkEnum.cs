namespace Quenvell.Game;

/// <summary>By what the player finds his way in space, from what names its direction first to what names it last.</summary>
public enum LandmarkEnum
{
    People,
    BlackHole,
    Star,

    /// <summary>One that still sleeps, for who has seen his first black hole grow.</summary>
    Region,
}
