using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Leads players who lack a resource to places in space where they can get a good part of it.</summary>
public sealed class SpaceSupplies(
    SpaceGoals goals, SpaceGoalFinder finder, PlanetSources sources, StarHarvest harvest, StarOffer offer, StarExplosionParticles thrown)
{
    /// <summary>Goals that bring elements, the quickest first. From star sites on, this takes the whole life of a star.</summary>
    private static readonly SpaceGoalEnum[] Kinds = [PaidDelivery, StarCore, FreeOrbit, StarSite, RegionCore, FreeRegion, HungrySite];

    /// <summary>Returns the goals that bring the resource, or else others that wait in space.</summary>
    public List<WayGoal> Find(ResourceTypeEnum resource, double missing)
    {
        if (resource == ResourceTypeEnum.Tachyon) return goals.FindFirst([PaidDelivery], WantedPay.For(resource, missing: 0), static _ => true);
        var planet = sources.Find(resource, missing);
        return goals.FindFirst(Kinds, WantedPay.For(resource, missing), Bringing(resource, missing, planet))
            .ConvertAll(goal => goal.Kind switch
            {
                FreeOrbit => goal with { Whose = planet?.PlanetTitle ?? "" },
                StarSite => offer.Explain(goal, resource),
                StarCore or RegionCore when thrown.FindNearest(resource) is { } place => Catch(ResourceTexts.NameOf(resource), place),
                _ => goal,
            });
    }

    /// <summary>Replaces the core of the current star by what lies around it, since the player can take the core only when all is gathered.</summary>
    public List<WayGoal> GatherFirst(List<WayGoal> goals) => thrown.FindNearest() is { } place
        ? goals.ConvertAll(goal => goal is { Kind: StarCore or RegionCore, Leave: null } ? Catch("Loose atoms", place) : goal)
        : goals;

    /// <summary>Returns what brings a good part of the resource, in whichever layer the player is. None if nothing in the sector does.</summary>
    public SpaceGoalEnum FindKind(ResourceTypeEnum resource, double missing)
    {
        var planet = sources.Find(resource, missing);
        return SpaceGoals.FirstOf(Kinds, finder.FindInSector(WantedPay.For(resource, missing)), Bringing(resource, missing, planet));
    }

    private static WayGoal Catch(string name, Vector3 place) => new(name, "crate", place, Kind: StarCore) { IsCaught = true };

    /// <param name="planet">The planet that brings the resource, if any does.</param>
    private Func<WayGoal, bool> Bringing(ResourceTypeEnum resource, double missing, PlanetSO? planet)
    {
        var isIncome = sources.IsComing(resource, missing);
        var isHarvest = harvest.CountComing(resource) >= missing;
        var leastAround = isHarvest || thrown.FindNearest(resource) is not null ? 0 : WantedPay.WorthTheWay * missing; // The player leaves nothing behind.
        return goal => goal.Kind switch
        {
            StarCore => goal.Star is { } core && harvest.CountAround(core, resource) > leastAround,
            FreeOrbit => planet is not null && goal.Planet is { } orbit && sources.IsFree(orbit),
            PaidDelivery => true,
            RegionCore => !isIncome,
            _ => !isIncome && !isHarvest, // Another star would cost a lot for nothing.
        };
    }
}
