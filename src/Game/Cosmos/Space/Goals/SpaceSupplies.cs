using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Leads whoever is short of something to where he can gather a good part of it in space, and to what brings more.</summary>
public sealed class SpaceSupplies(SpaceGoals goals, SpaceGoalFinder finder, PlanetSources sources, LayersModel layers)
{
    /// <summary>What brings elements, the quickest first. From the star sites on that takes a star's whole life.</summary>
    private static readonly SpaceGoalEnum[] Kinds = [PaidDelivery, StarCore, FreeOrbit, StarSite, RegionCore, FreeRegion, HungrySite];

    /// <summary>If there is nothing of the kind, he is led to whatever else waits there.</summary>
    public List<WayGoal> Find(ResourceTypeEnum resource, double missing)
    {
        if (resource == ResourceTypeEnum.Tachyon) return goals.FindFirst([PaidDelivery], WantedPay.Best, static _ => true);
        var planet = sources.Find(resource, missing);
        return goals.FindFirst(Kinds, WantedPay.For(resource, missing), goal => Brings(goal, resource, missing, planet))
            .ConvertAll(goal => goal.Kind == FreeOrbit ? goal with { Whose = planet?.PlanetTitle ?? "" } : goal);
    }

    /// <summary>Some of that is somewhere in the sector.</summary>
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

    /// <summary>What still lies around the core of an exploded star.</summary>
    private int CountAround(StarData? core, ResourceTypeEnum resource) =>
        core?.PersistentParticlesToCollect
            .Where(left => layers.ResourceTypeByParticleTypeLookup.GetValueOrDefault(left.Key) == resource).Sum(static left => left.Value) ?? 0;
}
