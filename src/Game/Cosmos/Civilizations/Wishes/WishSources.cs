namespace Quenvell.Game;

/// <summary>Finds what the player can do for a wish instead of waiting.</summary>
public sealed class WishSources(
    MakingAdvice making, PlanetSources sources, ExpectedIncome income, PlanetMediator planets, CivilizationManager towns, FieldPlaces fields,
    WayToPlanet way, WayToPlace wayToField, ResourcesMediator wallet, PlayerStorageManager storage, ExpeditionManager expeditions, SignalBus signalBus)
{
    /// <summary>For more than this many loads, the player sends out a crew instead.</summary>
    private const int MostLoads = 3;

    /// <summary>
    /// Returns how to make the resource, where to catch it, who brings it, or which planet to build for it. Null if the player has no faster way than to wait.
    /// </summary>
    /// <param name="town">The town with the wish.</param>
    /// <param name="missing">Amount that the player still lacks.</param>
    public SettlingStep? Find(CivilizationData town, ResourceTypeEnum resource, double missing)
    {
        var amount = (int)Math.Ceiling(missing);
        if (Shortages.CanCatch(resource) && missing > MostLoads * storage.PlayerStorageCapacity && expeditions.FindHours(resource, missing) is { } hours)
        {
            var time = TimeUtils.ToLength(hours * TimeUtils.SecondsInHour);
            return new($"A crew brings enough in {time}", () => signalBus.Fire(WindowSignal.Open(WindowTypeEnum.ExpeditionWindow)));
        }

        if (Shortages.CanCatch(resource))
            return new(wallet.TellSource(resource, mostPlaces: 1), () => wayToField.Take(fields.FindSource(resource, amount)));
        var isMadeSooner = making.SecondsToMake(resource, amount) < income.SecondsTo(resource, missing);
        if (!isMadeSooner && sources.IsComing(resource, missing)) return null;
        if (making.Find(resource, amount, towns.NameOf(town)) is { } step) return step;
        if (sources.Find(resource, missing) is not { } planet) return null;
        var days = Math.Ceiling(income.SecondsTo(resource, missing) / (24 * TimeUtils.SecondsInHour));
        var build = $"build {StringUtils.WithArticle(planet.PlanetTitle)}";
        return new(double.IsFinite(days) ? $"In {days} days, or {build}" : $"For more of it {build}", () => way.Take(FindOrbit(town)));
    }

    /// <summary>Returns a free orbit, if possible around the town's star. There always is one, since otherwise no planet would help.</summary>
    private PlanetData FindOrbit(CivilizationData town) => planets.GetDataFromSave()
        .Where(static place => place.IsSlot).MaxBy(place => place.ParentUID == town.ParentUID)!;
}
