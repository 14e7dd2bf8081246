namespace Quenvell.Game;

/// <summary>What the player may want to fly to in space.</summary>
public enum SpaceGoalEnum
{
    None,

    /// <summary>A people whose wish he can grant.</summary>
    Delivery,

    /// <summary>A people whose wish he can grant, and that pays with what he lacks, or else with tachyons.</summary>
    PaidDelivery,

    /// <summary>A people that wishes for something he hasn't got yet.</summary>
    OpenWish,

    /// <summary>A planet to which strangers would come.</summary>
    NewPeople,

    /// <summary>A planet on which nobody but a people that he knows would found another town.</summary>
    OneMoreTown,

    /// <summary>A planet without a people.</summary>
    FreePlanet,

    /// <summary>There is always one.</summary>
    FreeOrbit,

    FreeRegion,
    StarSite,

    /// <summary>The player lacks something for the star.</summary>
    HungrySite,

    StarCore,

    /// <summary>It becomes a black hole, which no planet circles.</summary>
    RegionCore,

    BlackHole,
}
