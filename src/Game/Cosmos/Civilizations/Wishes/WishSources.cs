namespace Quenvell.Game;

/// <summary>Finds what the player can do for a wish instead of waiting.</summary>
public sealed class WishSources(
    CatchingAdvice catching, MakingAdvice making, PlanetSources sources, ExpectedIncome income, PlanetMediator planets, CivilizationManager towns,
    WayToPlanet way)
{
    /// <summary>In seconds.</summary>
    private const double Day = 24 * TimeUtils.SecondsInHour;

    /// <summary>
    /// Returns how to make the resource, where to catch it, who brings it, or which planet to build for it. Null if the player has no faster way than to wait.
    /// </summary>
    /// <param name="town">The town with the wish.</param>
    /// <param name="missing">Amount that the player still lacks.</param>
    public SettlingStep? Find(CivilizationData town, ResourceTypeEnum resource, double missing)
    {
        var amount = (int)Math.Ceiling(missing);
        if (catching.Find(resource, amount) is { } flight) return flight;
        var isMadeSooner = making.SecondsToMake(resource, amount) < income.SecondsTo(resource, missing);
        if (!isMadeSooner && sources.IsComing(resource, missing)) return null;
        if (making.Find(resource, amount, towns.NameOf(town)) is { } step) return step;
        if (sources.Find(resource, missing) is not { } planet) return null;
        if (sources.IsForming(planet))
            return new($"{TellDays(sources.SecondsTo(resource, missing))}, with your new {planet.PlanetTitle}");
        var seconds = income.SecondsTo(resource, missing);
        var build = $"build {StringUtils.WithArticle(planet.PlanetTitle)}";
        return new(double.IsFinite(seconds) ? $"{TellDays(seconds)}, or {build}" : $"For more of it {build}", () => way.Take(FindOrbit(town)));
    }

    private static string TellDays(double seconds) => seconds > Day ? $"In {Math.Ceiling(seconds / Day)} days" : "Within a day";

    /// <summary>Returns a free orbit, if possible around the town's star. There always is one, since otherwise no planet would help.</summary>
    private PlanetData FindOrbit(CivilizationData town) => planets.GetDataFromSave()
        .Where(static place => place.IsSlot).MaxBy(place => place.ParentUID == town.ParentUID)!;
}
