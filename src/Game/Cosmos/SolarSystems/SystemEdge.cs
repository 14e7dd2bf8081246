namespace Quenvell.Game;

/// <summary>Finds the edge of a solar system: a belt of rocks outside its planets. Beyond it the player is in the sector.</summary>
public sealed class SystemEdge(PlanetMediator planets)
{
    private const float BeyondPlanets = 90;

    /// <summary>Orbits inside the belt even if there are fewer planets, since most stars get this many in time.</summary>
    private const int FewestOrbits = 2;

    /// <summary>Returns the distance of the belt from the star. It is greater than that of all planets, including the next one that may be built.</summary>
    public float RadiusOf(StarData star)
    {
        var orbits = FewestOrbits;
        foreach (var planet in planets.GetDataFromSave()) if (planet.ParentUID == star.StarUID) orbits = Math.Max(orbits, planet.Orbit + 1);
        return PlanetUtilsSystem.CalculateOrbitRadius(BeyondPlanets, PlanetUtilsSystem.DistanceBetweenPlanets, orbits);
    }

    /// <summary>Returns the distance of the outermost planet in the view of a sector, or 0 without planets.</summary>
    public float RadiusFromAfar(string star)
    {
        var radius = 0f;
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.ParentUID == star && !planet.IsSlot)
                radius = Math.Max(radius, PlanetUtilsSystem.CalculateOrbitRadius(0, PlanetUtilsSystem.DistanceBetweenSimplifiedPlanets, planet.Orbit));
        }

        return radius;
    }
}
