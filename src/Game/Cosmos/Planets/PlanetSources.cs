namespace Quenvell.Game;

/// <summary>Finds planets that the player could build now to get a resource that they lack.</summary>
public sealed class PlanetSources(
    PlanetsSO settings, PlanetMediator planets, ResourcesMediator wallet, SpareResources spare, ExpectedIncome income)
{
    /// <summary>Smallest share of the missing amount for which a new planet is worth building.</summary>
    private const double WorthTheWork = 0.1;

    private const double SecondsToNewPlanets = 24 * TimeUtils.SecondsInHour;

    /// <summary>Whether the player gets enough by their income before a new star could end and get planets. Planets under construction count, too.</summary>
    public bool IsComing(ResourceTypeEnum resource, double missing) => SecondsTo(resource, missing) <= SecondsToNewPlanets;

    /// <summary>
    /// Returns the affordable planet type that yields the most of the resource. Null if none yields a good part of it before the player has enough anyway.
    /// </summary>
    public PlanetSO? Find(ResourceTypeEnum resource, double missing)
    {
        if (!planets.GetDataFromSave().Exists(IsFree)) return null;
        var rate = income.Of(resource);
        foreach (var planet in planets.GetDataFromSave()) rate += RateOfUnfinished(planet, resource);
        PlanetSO? best = null;
        var most = 0d;
        foreach (var planet in settings.Planets.Values)
        {
            foreach (var size in planet.PlanetElementData)
            {
                var yield = RateOf(planet, size, resource);
                if (yield > most && IsWorthIt(planet, size) && CanPay(size)) (best, most) = (planet, yield);
            }
        }

        return best;

        bool IsWorthIt(PlanetSO planet, PlanetElementData size) =>
            rate <= 0 || CountGain(planet, size, resource, missing / rate) >= WorthTheWork * missing;
    }

    /// <summary>Returns the planet under construction that will yield the most of the resource before this time has passed, or null.</summary>
    /// <param name="seconds">Time from now.</param>
    public PlanetSO? FindForming(ResourceTypeEnum resource, double seconds) => planets.GetDataFromSave()
        .Where(planet => RateOfUnfinished(planet, resource) > 0 && planets.WaitFor(planet).CountSeconds() < seconds)
        .MaxBy(planet => RateOfUnfinished(planet, resource)) is { } forming ? settings.Planets[forming.StructureType] : null;

    /// <summary>
    /// Seconds until this much of the resource has come in by itself, also from the planets that the player is building. Infinite if more is used up.
    /// </summary>
    public double SecondsTo(ResourceTypeEnum resource, double missing)
    {
        var (rate, seconds) = (income.Of(resource), 0d);
        foreach (var (growth, ready) in FindGrowth(resource))
        {
            if (rate * (ready - seconds) >= missing) break;
            missing -= rate * (ready - seconds);
            (rate, seconds) = (rate + growth, ready);
        }

        return rate > 0 ? seconds + missing / rate : double.PositiveInfinity;
    }

    /// <summary>Whether the orbit is free for a planet of any kind. An orbit that a people needs is left to that people.</summary>
    public bool IsFree(PlanetData orbit) => orbit.IsSlot && !planets.IsExtra(orbit);

    /// <summary>Whether the player owns the price of each layer. Each is compared alone, since only one is paid.</summary>
    public bool CanPay(PlanetElementData size) => !size.Layers.Exists(IsTooDear);

    /// <summary>
    /// Returns the layer that is easiest to pay. It costs nothing that the player is short of or saves, if possible, and takes the smallest share of what they
    /// have.
    /// </summary>
    /// <param name="lacks">What the player is short of.</param>
    public Dictionary<ResourceTypeEnum, int> FindEasiest(PlanetElementData size, Dictionary<ResourceTypeEnum, string> lacks) =>
        size.Layers.MinBy(layer =>
        (
            layer.Keys.Any(lacks.ContainsKey), TellSaved(layer).Length > 0,
            layer.Sum(cost => cost.Value / Math.Max(1, wallet.ReturnResourceValue(cost.Key)))))!;

    /// <summary>
    /// Returns the price of a layer that the player can't pay, from the planet that is closest to affordable. Empty if they can pay for a whole planet.
    /// </summary>
    /// <param name="guest">If not null, only planets where this people would live count.</param>
    public Dictionary<ResourceTypeEnum, int> FindNextPrice(CivilizationSO? guest = null) =>
        settings.Planets.Where(type => guest is not { IsRequiredPlanetCondition: true } || guest.PlanetType == type.Key)
            .SelectMany(static type => type.Value.PlanetElementData).Select(static size => size.Layers).MinBy(layers => layers.Count(IsTooDear))?.Find(IsTooDear) ?? [];

    /// <summary>
    /// Returns what this size yields of the product that the player lacks most for a mission. Null if another affordable size yields more, or nothing is
    /// lacking.
    /// </summary>
    public (ResourceTypeEnum Resource, int Amount)? FindBestYield(PlanetSO planet, PlanetElementData size)
    {
        var wanted = size.ResourcesProduction.Keys.MaxBy(Lack);
        var best = planet.PlanetElementData.Where(CanPay).MaxBy(other => other.ResourcesProduction.GetValueOrDefault(wanted));
        return best == size && Lack(wanted) > 0 && PaysBack(planet, size, wanted) ? (wanted, size.ResourcesProduction[wanted]) : null;
    }

    /// <inheritdoc cref="SpareResources.TellSaved"/>
    public string TellSaved(Dictionary<ResourceTypeEnum, int> layer) => spare.TellSaved(layer, MissionTypeEnum.OwnPlanets);

    /// <summary>
    /// Whether a new planet brings more of the resource than it costs before the player has enough of it for their missions anyway. Always true if they have
    /// enough now.
    /// </summary>
    public bool PaysBack(PlanetSO planet, PlanetElementData size, ResourceTypeEnum resource) =>
        Lack(resource) is var missing && (missing <= 0 || CountGain(planet, size, resource, SecondsTo(resource, missing)) > 0);

    private double Lack(ResourceTypeEnum resource) => -spare.Count(resource);

    /// <summary>Returns how much more of the resource the player has after this time if they build the planet now.</summary>
    private static double CountGain(PlanetSO planet, PlanetElementData size, ResourceTypeEnum resource, double seconds) =>
        (seconds - size.BuildTime) * RateOf(planet, size, resource) - size.Layers.Min(layer => layer.GetValueOrDefault(resource));

    private bool IsTooDear(Dictionary<ResourceTypeEnum, int> layer) => !wallet.CheckIfPlayerHasRequiredResources(layer);

    /// <summary>Returns by how much the income will grow with each planet under construction, and in how many seconds, the next one first.</summary>
    private IEnumerable<(double Growth, double Ready)> FindGrowth(ResourceTypeEnum resource)
    {
        var forming = planets.GetDataFromSave().FindAll(planet => RateOfUnfinished(planet, resource) > 0);
        return forming.Count == 0 // Mostly. Then this leaves hardly any garbage.
            ? []
            : forming.Select(planet => (Growth: RateOfUnfinished(planet, resource), Ready: planets.WaitFor(planet).CountSeconds()))
                .OrderBy(static planet => planet.Ready);
    }

    private double RateOfUnfinished(PlanetData planet, ResourceTypeEnum resource) =>
        planet.CurrentPlanetState == PlanetStateEnum.Build && planets.GetCategory(planet) is { } size
            ? RateOf(settings.Planets[planet.StructureType], size, resource)
            : 0;

    private static double RateOf(PlanetSO planet, PlanetElementData size, ResourceTypeEnum resource) =>
        (double)size.ResourcesProduction.GetValueOrDefault(resource) / planet.ProductionTime;
}
