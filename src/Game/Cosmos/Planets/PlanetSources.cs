namespace Quenvell.Game;

/// <summary>Knows what planet the player could build now for something that he lacks.</summary>
public sealed class PlanetSources(PlanetsSO settings, PlanetMediator planets, ResourcesMediator wallet, ExpectedIncome income)
{
    /// <summary>Who would get less than this part of what he lacks needn't build it.</summary>
    private const double WorthTheWork = 0.1;

    /// <summary>The one that brings most of it, if that is a good part before he has enough anyway. Null if there is none for which he can pay.</summary>
    public PlanetSO? Find(ResourceTypeEnum resource, double missing)
    {
        var rate = income.Of(resource) + planets.GetDataFromSave().Sum(planet => RateOfUnfinished(planet, resource));
        var sizes =
            from planet in settings.Planets.Values
            from size in planet.PlanetElementData
            where size.ResourcesProduction.ContainsKey(resource)
            where rate <= 0 || (missing / rate - size.BuildTime) * RateOf(planet, size, resource) >= WorthTheWork * missing
            where size.ListResourcesBuild.TrueForAll(layer => wallet.CheckIfPlayerHasRequiredResources(layer.Resources))
            orderby RateOf(planet, size, resource) descending
            select planet;
        return sizes.FirstOrDefault();
    }

    private double RateOfUnfinished(PlanetData planet, ResourceTypeEnum resource) =>
        planet.CurrentPlanetState == PlanetStateEnum.Build && settings.Planets.TryGetValue(planet.StructureType, out var kind)
        && kind.PlanetElementData.ElementAtOrDefault(planet.Category) is { } size
            ? RateOf(kind, size, resource)
            : 0;

    private static double RateOf(PlanetSO planet, PlanetElementData size, ResourceTypeEnum resource) =>
        (double)size.ResourcesProduction.GetValueOrDefault(resource) / planet.ProductionTime;
}
