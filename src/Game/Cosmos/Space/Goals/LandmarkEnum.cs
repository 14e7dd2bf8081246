namespace Quenvell.Game;

/// <summary>Landmarks that help the player find their way in space. If several lie in the same direction, the first kind gives it its name.</summary>
public enum LandmarkEnum
{
    /// <summary>A sight far out that shines since the player has reached its level. It is a landmark until they have seen it.</summary>
    Sight,

    People,
    BlackHole,
    Star,

    /// <summary>A region that opens later. It becomes a landmark when the player's first black hole has grown.</summary>
    Region,
}
