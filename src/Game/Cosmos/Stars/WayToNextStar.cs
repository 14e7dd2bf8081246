namespace Quenvell.Game;

/// <summary>Leads the player from a star that has ended to the next one, until enough stars have ended around their black hole.</summary>
public sealed class WayToNextStar(
    BlackHoleUpgrades growth, StarMediator stars, StarTimers timers, StarSites sites, WayToPlanet wayToStar, WayToSite wayToSite)
{
    /// <summary>
    /// Returns the way to a core that is ready, to a site that the player can pay for, or to the star that ends next. Null if there is none, or if the black
    /// hole needs no more stars.
    /// </summary>
    public (Action Take, StructureData? Site)? Find(BlackHoleData blackHole)
    {
        if (growth.IsGrown(blackHole) || blackHole.Progress >= growth.StarsNeeded) return null;
        var around = stars.FindUnderWay().Where(star => star.BlackHoleUID == blackHole.UID).ToList();
        if (around.Find(static star => star.CurrentStarState >= StarStateEnum.Explosion) is { } core) return (() => wayToStar.Take(core), null);
        if (sites.FindPayable(blackHole.UID) is { } free) return (() => wayToSite.Take(free.WorldPosition), free);
        return around.MinBy(star => timers.SecondsToEnd(star) ?? double.MaxValue) is { } next ? (() => wayToStar.Take(next), null) : null;
    }
}
