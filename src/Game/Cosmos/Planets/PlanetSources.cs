namespace Quenvell.Game;

/// <summary>Knows what planet the player could build now for something that he lacks.</summary>
public sealed class PlanetSources(PlanetsSO settings, PlanetMediator planets, ResourcesMediator wallet, ExpectedIncome income)
{
    /// <summary>The one that brings most of it, if it brings some before he has enough anyway. Null if there is none for which he can pay.</summary>
    public PlanetSO? Find(ResourceTypeEnum resource, double missing)
    {
        var rate = income.Of(resource) + planets.GetDataFromSave().Sum(planet => RateOfUnfinished(planet, resource));
        var sizes =
            from planet in settings.Planets.Values
            from size in planet.PlanetElementData
            where size.ResourcesProduction.ContainsKey(resource) && (size.BuildTime + planet.ProductionTime) * rate < missing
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
