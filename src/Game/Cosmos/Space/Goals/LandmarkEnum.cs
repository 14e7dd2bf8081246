namespace Quenvell.Game;

/// <summary>By what the player finds his way in space, from what names its direction first to what names it last.</summary>
public enum LandmarkEnum
{
    People,
    BlackHole,
    Star,
}
