namespace Quenvell.Game;

/// <summary>Chooses the size with which the design of a planet begins, so that players who accept it get a good planet.</summary>
internal sealed class SizeAdvice(PlanetsSO settings, HomelessPeoples peoples, PlanetSources sources, FirstPlanet first)
{
    /// <summary>
    /// Returns the largest size that the player can pay for. If a people waits for such a planet on this orbit, only sizes on which it would live count.
    /// </summary>
    public int Find(PlanetData? orbit, StructureTypeEnum type)
    {
        if (first.IsFree) return 0; // Only the small size is a gift.
        var guest = orbit is null ? null : peoples.FindHomes(orbit).GetValueOrDefault(type);
        var sizes = settings.Planets[type].PlanetElementData;
        List<int> suited = [.. Enumerable.Range(0, sizes.Count).Where(size => guest is null || peoples.WouldLiveOn(guest, orbit!, type, size))];
        return suited.LastOrDefault(size => sources.CanPay(sizes[size]), suited[0]);
    }
}
