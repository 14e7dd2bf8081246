namespace Quenvell.Game;

/// <summary>Knows where a solar system ends: at the belt of rocks outside its planets. Nobody flies on from there into the dark.</summary>
public sealed class SystemEdge(SolarSystemController systems, PlanetMediator planets)
{
    private const float BeyondPlanets = 90;

    /// <summary>Most stars get as many in time.</summary>
    private const int FewestOrbits = 2;

    /// <summary>How far the belt lies from a star: outside all planets that it has or may have next.</summary>
    public float RadiusOf(StarData star)
    {
        var orbits = FewestOrbits;
        foreach (var planet in planets.GetDataFromSave()) if (planet.ParentUID == star.StarUID) orbits = Math.Max(orbits, planet.Orbit + 1);
        return PlanetUtilsSystem.CalculateOrbitRadius(BeyondPlanets, PlanetUtilsSystem.DistanceBetweenPlanets, orbits);
    }

    /// <summary>How far from the star its outermost planet is where a sector shows the system small; 0 without planets.</summary>
    public float RadiusFromAfar(string star)
    {
        var radius = 0f;
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.ParentUID == star && planet.CurrentPlanetState != PlanetStateEnum.Configuration)
                radius = Math.Max(radius, PlanetUtilsSystem.CalculateOrbitRadius(0, PlanetUtilsSystem.DistanceBetweenSimplifiedPlanets, planet.Orbit));
        }

        return radius;
    }

    /// <summary>The nearest place within the system that the player sees from nearby; the same one while he sees none.</summary>
    public Vector3 Keep(Vector3 place) => systems.ShownStar is { } star ? star.StarPosition + (place - star.StarPosition).AtMost(RadiusOf(star)) : place;
}
