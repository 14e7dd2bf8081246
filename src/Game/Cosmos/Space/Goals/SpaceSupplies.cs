using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Leads players who lack a resource to places in space where they can get a good part of it.</summary>
public sealed class SpaceSupplies(SpaceGoals goals, SpaceGoalFinder finder, PlanetSources sources, LayersModel layers)
{
    /// <summary>Goals that bring elements, the quickest first. From star sites on, this takes the whole life of a star.</summary>
    private static readonly SpaceGoalEnum[] Kinds = [PaidDelivery, StarCore, FreeOrbit, StarSite, RegionCore, FreeRegion, HungrySite];

    /// <summary>Returns the goals that bring the resource, or else others that wait in space.</summary>
    public List<WayGoal> Find(ResourceTypeEnum resource, double missing)
    {
        if (resource == ResourceTypeEnum.Tachyon) return goals.FindFirst([PaidDelivery], WantedPay.Best, static _ => true);
        var planet = sources.Find(resource, missing);
        return goals.FindFirst(Kinds, WantedPay.For(resource, missing), goal => Brings(goal, resource, missing, planet))
            .ConvertAll(goal => goal.Kind == FreeOrbit ? goal with { Whose = planet?.PlanetTitle ?? "" } : goal);
    }

    /// <summary>Whether anything in the sector brings a good part of the resource.</summary>
    public bool Exist(ResourceTypeEnum resource, double missing)
    {
        var planet = sources.Find(resource, missing);
        return finder.FindInSector(WantedPay.For(resource, missing)).Any(goal => Kinds.Contains(goal.Kind) && Brings(goal, resource, missing, planet));
    }

    private bool Brings(in WayGoal goal, ResourceTypeEnum resource, double missing, PlanetSO? planet) => goal.Kind switch
    {
        StarCore => CountAround(goal.Star, resource) > WantedPay.WorthTheWay * missing,
        FreeOrbit => planet is not null,
        PaidDelivery => true,
        _ => !sources.IsComing(resource, missing),
    };

    /// <summary>Returns how much of the resource still lies around the core of an exploded star.</summary>
    private int CountAround(StarData? core, ResourceTypeEnum resource) =>
        core?.PersistentParticlesToCollect
            .Where(left => layers.ResourceTypeByParticleTypeLookup.GetValueOrDefault(left.Key) == resource).Sum(static left => left.Value) ?? 0;
}
