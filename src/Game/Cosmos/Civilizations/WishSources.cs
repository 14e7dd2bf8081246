namespace Quenvell.Game;

/// <summary>Knows what the player can do for a wish that he would else wait for.</summary>
public sealed class WishSources(SettlingAdvice making, PlanetSources sources, ExpectedIncome income, PlanetMediator planets, WayToPlanet way)
{
    /// <summary>
    /// To make it, or to build the planet that brings a good part of it before it comes in by itself. Null if that is a matter of hours, or there is no
    /// quicker way.
    /// </summary>
    /// <param name="town">Who wishes for it.</param>
    /// <param name="resource">What.</param>
    /// <param name="missing">How much of it the player lacks.</param>
    public SettlingStep? Find(CivilizationData town, ResourceTypeEnum resource, double missing)
    {
        if (Shortages.CanCatch(resource) || sources.IsComing(resource, missing)) return null;
        if (making.FindMaking(resource, (int)Math.Ceiling(missing)) is { } step) return step;
        if (sources.Find(resource, missing) is not { } planet) return null;
        var days = Math.Ceiling(income.SecondsTo(resource, missing) / (24 * TimeUtils.SecondsInHour));
        var build = $"build a {planet.PlanetTitle}";
        return new(double.IsFinite(days) ? $"In {days} days, or {build}" : $"For more of it {build}", () => way.Take(FindOrbit(town)));
    }

    /// <summary>If possible beside the town. There is one, or no planet would help.</summary>
    private PlanetData FindOrbit(CivilizationData town) => planets.GetDataFromSave()
        .Where(static place => place.StructureType == StructureTypeEnum.PlanetSlot).MaxBy(place => place.ParentUID == town.ParentUID)!;
}
