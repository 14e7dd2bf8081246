namespace Quenvell.Game;

/// <summary>Things to which the player may want to fly in space.</summary>
public enum SpaceGoalEnum
{
    None,

    /// <summary>A people with a wish that is worth granting.</summary>
    Delivery,

    /// <summary>A people with a wish that the player can grant, and a reward that they lack, or else tachyons.</summary>
    PaidDelivery,

    /// <summary>A people that only has wishes that the player can't grant yet, or that pay little.</summary>
    OpenWish,

    /// <summary>A planet where a new people would settle now.</summary>
    NewPeople,

    /// <summary>A planet where only a people that already has a town would settle now.</summary>
    OneMoreTown,

    /// <summary>A planet where nobody would settle yet.</summary>
    FreePlanet,

    /// <summary>An orbit without a planet. There is one until all orbits of all stars are taken.</summary>
    FreeOrbit,

    FreeRegion,
    StarSite,

    /// <summary>A star site for which the player lacks resources.</summary>
    HungrySite,

    StarCore,

    /// <summary>A star core that becomes a black hole, which no planet can circle.</summary>
    RegionCore,

    BlackHole,
}
