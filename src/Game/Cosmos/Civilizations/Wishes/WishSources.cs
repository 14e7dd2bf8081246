namespace Quenvell.Game;

/// <summary>Finds what the player can do for a wish instead of waiting.</summary>
public sealed class WishSources(
    ShopWindowFreeStuffController shop, CrewAdvice crew, CatchingAdvice catching, MakingAdvice making, PlanetSources sources, PlanetMediator planets,
    CivilizationManager towns, WayToPlanet way, SignalBus signalBus)
{
    /// <summary>In seconds.</summary>
    private const double Day = 24 * TimeUtils.SecondsInHour;

    /// <summary>
    /// Returns where some of the resource is free, who brings it, how to make it, where to catch it, or which planet to build for it. Null if the player has no
    /// faster way than to wait.
    /// </summary>
    /// <param name="town">The town with the wish.</param>
    /// <param name="missing">Amount that the player still lacks.</param>
    public SettlingStep? Find(CivilizationData town, ResourceTypeEnum resource, double missing)
    {
        var gift = shop.CountReady(resource);
        if (gift > WantedPay.WorthTheWay * missing) return new($"{ResourceTexts.Tell(resource, gift)} are free in the shop", OpenShop, IsWindow: true);
        var amount = (int)Math.Ceiling(missing);
        if (catching.Find(resource, amount) is { } flight) return flight;
        var seconds = sources.SecondsTo(resource, missing);
        var isMadeSooner = making.SecondsToMake(resource, amount) < seconds;
        if (!isMadeSooner && crew.FindComing(resource, missing, within: seconds) is { } coming) return coming;
        if (!isMadeSooner && seconds <= Day) return TellForming(resource, seconds);
        if (making.Find(resource, amount, towns.NameOf(town)) is { } step) return step;
        if (TellForming(resource, seconds) is { } forming) return forming;
        if (sources.Find(resource, missing) is not { } planet) return null;
        var build = $"build {StringUtils.WithArticle(planet.PlanetTitle)}";
        return new(double.IsFinite(seconds) ? $"{TellDays(seconds)}, or {build}" : $"For more of it {build}", () => way.Take(FindOrbit(town)));
    }

    /// <summary>Says how long the player waits if a planet that they are building brings the resource. Otherwise null.</summary>
    private SettlingStep? TellForming(ResourceTypeEnum resource, double seconds) => sources.FindForming(resource, seconds) is { } planet
        ? new($"Your new {planet.PlanetTitle} brings enough in {TimeUtils.ToRoughTime(seconds)}")
        : null;

    private void OpenShop() => signalBus.Fire(WindowSignal.Open(WindowTypeEnum.ShopWindow));

    private static string TellDays(double seconds) => seconds > Day ? $"In {Math.Ceiling(seconds / Day)} days" : "Within a day";

    /// <summary>Returns a free orbit, if possible around the town's star. There always is one, since otherwise no planet would help.</summary>
    private PlanetData FindOrbit(CivilizationData town) => planets.GetDataFromSave()
        .Where(static place => place.IsSlot).MaxBy(place => place.ParentUID == town.ParentUID)!;
}
