namespace Quenvell.Game;

/// <summary>Knows what planet the player could build now for something that he lacks.</summary>
public sealed class PlanetSources(PlanetsSO settings, PlanetMediator planets, ResourcesMediator wallet, Savings savings, ExpectedIncome income)
{
    /// <summary>Who would get less than this part of what he lacks needn't build it.</summary>
    private const double WorthTheWork = 0.1;

    private const double SecondsToNewPlanets = 24 * TimeUtils.SecondsInHour;

    /// <summary>In less time than a new star takes to end and get planets, enough of it comes in by itself.</summary>
    public bool IsComing(ResourceTypeEnum resource, double missing) => income.Of(resource) * SecondsToNewPlanets >= missing;

    /// <summary>The one that brings most of it, if that is a good part before he has enough anyway. Null if there is none for which he can pay.</summary>
    public PlanetSO? Find(ResourceTypeEnum resource, double missing)
    {
        if (!planets.GetDataFromSave().Exists(static place => place.StructureType == StructureTypeEnum.PlanetSlot)) return null;
        var rate = income.Of(resource);
        foreach (var planet in planets.GetDataFromSave()) rate += RateOfUnfinished(planet, resource);
        var (best, most) = ((PlanetSO?)null, 0d);
        foreach (var planet in settings.Planets.Values)
        {
            foreach (var size in planet.PlanetElementData)
            {
                var yield = RateOf(planet, size, resource);
                var isWorthIt = rate <= 0 || (missing / rate - size.BuildTime) * yield >= WorthTheWork * missing;
                if (yield > most && isWorthIt && CanPay(size)) (best, most) = (planet, yield);
            }
        }

        return best;
    }

    /// <summary>The player has what each of its layers costs.</summary>
    public bool CanPay(PlanetElementData size) => !size.ListResourcesBuild.Exists(IsTooDear);

    /// <summary>Of the planet that is nearest to being paid a layer that the player can't pay. Nothing while he can pay a whole one.</summary>
    /// <param name="guest">Only of those where he would live.</param>
    public Dictionary<ResourceTypeEnum, int> FindNextPrice(CivilizationSO? guest = null) =>
        settings.Planets.Where(type => guest is not { IsRequiredPlanetCondition: true } || guest.PlanetType == type.Key)
            .SelectMany(static type => type.Value.PlanetElementData).MinBy(size => size.ListResourcesBuild.Count(IsTooDear))
            ?.ListResourcesBuild.Find(IsTooDear)?.Resources ?? [];

    /// <summary>
    /// What the player lacks most for a mission, of all that the planet brings, if this size brings more of it than the others that he can pay.
    /// Null if it doesn't.
    /// </summary>
    public (ResourceTypeEnum Resource, int Amount)? FindBestYield(PlanetSO planet, PlanetElementData size)
    {
        var wanted = size.ResourcesProduction.Keys.MaxBy(Lack);
        var best = planet.PlanetElementData.Where(CanPay).MaxBy(other => other.ResourcesProduction.GetValueOrDefault(wanted));
        return best == size && Lack(wanted) > 0 ? (wanted, size.ResourcesProduction[wanted]) : null;

        double Lack(ResourceTypeEnum resource) => savings.Of(resource) - wallet.ReturnResourceValue(resource);
    }

    private bool IsTooDear(PlanetBuildContainer layer) => !wallet.CheckIfPlayerHasRequiredResources(layer.Resources);

    private double RateOfUnfinished(PlanetData planet, ResourceTypeEnum resource) =>
        planet.CurrentPlanetState == PlanetStateEnum.Build && settings.Planets.TryGetValue(planet.StructureType, out var kind)
        && kind.PlanetElementData.ElementAtOrDefault(planet.Category) is { } size
            ? RateOf(kind, size, resource)
            : 0;

    private static double RateOf(PlanetSO planet, PlanetElementData size, ResourceTypeEnum resource) =>
        (double)size.ResourcesProduction.GetValueOrDefault(resource) / planet.ProductionTime;
}
