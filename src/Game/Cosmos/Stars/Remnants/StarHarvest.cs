namespace Quenvell.Game;

/// <summary>Knows what stars have left for the player, and what those that still burn will leave.</summary>
public sealed class StarHarvest(StarMediator stars, StarTimers timers, LayersModel layers)
{
    /// <summary>Returns how much the player can gather without another star: around all cores, and from stars that end by themselves.</summary>
    public int CountComing(ResourceTypeEnum resource)
    {
        var count = 0;
        foreach (var star in stars.GetDataFromSave())
        {
            if (star.CurrentStarState == StarStateEnum.StarCore) count += CountAround(star, resource);
            else if (timers.SecondsToEnd(star) is not null) count += CountGift(star.StarType, resource);
        }

        return count;
    }

    /// <summary>Returns how much of the resource still lies around the core of an exploded star.</summary>
    public int CountAround(StarData core, ResourceTypeEnum resource) => Count(core.PersistentParticlesToCollect, resource);

    /// <summary>Whether stars of this type leave some of the resource when they explode.</summary>
    public bool Leaves(StructureTypeEnum star, ResourceTypeEnum resource) => CountGift(star, resource) > 0;

    /// <summary>Returns the wait for the next star that leaves some of the resource, or null if no such star burns.</summary>
    public MissionWait? FindNextEnd(ResourceTypeEnum resource) => FindNextEnd(star => Leaves(star.StarType, resource));

    /// <summary>Returns the wait for the next of these stars that leaves a core, or null if none does so by itself.</summary>
    public MissionWait? FindNextEnd(Func<StarData, bool> isMeant)
    {
        var (next, seconds) = ((StarData?)null, double.PositiveInfinity);
        foreach (var star in stars.GetDataFromSave())
            if (isMeant(star) && timers.SecondsToEnd(star) is { } left && left < seconds) (next, seconds) = (star, left);

        return next is null
            ? null
            : new MissionWait(() => $"{stars.GetStarName(next.NameIndex)} explodes in {TimeUtils.ToLength(seconds)}", () => seconds, Star: next);
    }

    private int CountGift(StructureTypeEnum star, ResourceTypeEnum resource) =>
        Count(stars.GetStarConfigurations()[star].ParticlesToSpawnUponExplosion, resource);

    /// <summary>Called for every star in each search for the way, so it leaves no garbage.</summary>
    private int Count(Dictionary<ParticleTypeEnum, int> particles, ResourceTypeEnum resource)
    {
        var count = 0;
        foreach (var (particle, left) in particles)
            if (layers.ResourceTypeByParticleTypeLookup.GetValueOrDefault(particle) == resource) count += left;

        return count;
    }
}
