namespace Quenvell.Game;

/// <summary>Chooses the size with which the design of a planet begins, so that players who accept it get a good planet and can still pay for more.</summary>
internal sealed class SizeAdvice(PlanetsSO settings, HomelessPeoples peoples, PlanetSources sources, PlayerMeans means, FirstPlanet first)
{
    /// <summary>
    /// Returns the largest size that leaves the player at least half of each stock and all that they are saving, or a dearer one that brings more of what a
    /// mission needs. If a people waits for such a planet on this orbit, only sizes on which it would live count.
    /// </summary>
    /// <param name="lacks">What the player is short of, from <see cref="ShortSupply"/>.</param>
    public int Find(PlanetData? orbit, StructureTypeEnum type, Dictionary<ResourceTypeEnum, string> lacks)
    {
        if (first.IsFree) return 0; // Only the small size is a gift.
        var guest = orbit is null ? null : peoples.FindHomes(orbit).GetValueOrDefault(type);
        var planet = settings.Planets[type];
        var sizes = planet.PlanetElementData;
        List<int> suited = [.. Enumerable.Range(0, sizes.Count).Where(size => guest is null || peoples.WouldLiveOn(guest, orbit!, type, size))];
        return suited.LastOrDefault(size => IsGood(sizes[size]), suited[0]);

        bool IsGood(PlanetElementData size) => sources.CanPay(size)
            && (IsCheap(sources.FindEasiest(size, lacks)) || sources.FindBestYield(planet, size) is not null);
    }

    private bool IsCheap(Dictionary<ResourceTypeEnum, int> price) =>
        !price.Any(cost => means.IsDear(cost.Key, cost.Value)) && sources.TellSaved(price).Length == 0;
}
