namespace Quenvell.Game;

/// <summary>Tells the sheet of space where it hangs down: under the star of the system that is shown and under its planets.</summary>
public sealed class GravityWellManager(SolarSystemController systems, StarMediator stars, PlanetMediator planets, Stage stage) : ITickable
{
    private const int Most = 32;
    private const float CoreReach = 75;
    private const float CoreDepth = 37.5f;
    private const float DepthOfStar = 2.5f;

    private readonly Vector4[] _wells = new Vector4[Most];
    private int _count;

    public void Tick()
    {
        _count = 0;
        if (systems.CurrentSolarSystem is { } system && stars.GetDataFromSave(system) is { } star)
        {
            if (StarUtils.IsStarAlive(star)) AddStar(star);
            foreach (var planet in planets.GetDataFromSave()) if (planet.ParentUID == system) AddPlanet(planet);
        }

        Array.Clear(_wells, _count, Most - _count);
        stage.Values.Set("_GravityWellPoints", _wells);
        stage.Values.Set("_GravityWellPointsCount", _count);
    }

    private void AddStar(StarData star)
    {
        if (star.CurrentStarState == StarStateEnum.StarCore)
        {
            Add(star.StarPosition, CoreReach, CoreDepth);
            return;
        }

        var reach = stars.GetSupernovaRemnantConfigurations().GetValueOrDefault(star.SupernovaRemnantType)?.VisualWellRadius
            ?? stars.GetStarConfigurations().GetValueOrDefault(star.StarType)?.Radius
            ?? 0;
        Add(star.StarPosition, reach, DepthOfStar * reach);
    }

    private void AddPlanet(PlanetData planet)
    {
        if (planet.StructureType == StructureTypeEnum.PlanetSlot || planet.CurrentPlanetState == PlanetStateEnum.Configuration) return;
        if (planets.GetCurrentPlanetPosition(planet.UID) is not { } place) return;
        if (planets.GetPlanetSettings().GetValueOrDefault(planet.StructureType)?.PlanetElementData.ElementAtOrDefault(planet.Category) is { } kind)
            Add(place, 2 * kind.Radius, kind.Radius);
    }

    private void Add(Vector3 place, float reach, float depth)
    {
        if (_count < Most) _wells[_count++] = new Vector4(place.X, place.Z, reach, depth);
    }
}
