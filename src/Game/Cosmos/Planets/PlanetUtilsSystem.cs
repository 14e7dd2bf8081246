namespace Quenvell.Game;

/// <summary>Computes orbits: circles around the star, at equal distances from each other.</summary>
public static class PlanetUtilsSystem
{
    /// <summary>Distance between orbits in a solar system.</summary>
    public const float DistanceBetweenPlanets = 140;

    /// <summary>Distance between orbits in the view of a sector.</summary>
    public const float DistanceBetweenSimplifiedPlanets = 160;

    public static float CalculateOrbitRadius(float radius, float distanceBetweenPlanets, int orbit) => (orbit + 1) * distanceBetweenPlanets + radius;

    /// <summary>Returns the place on an orbit where a planet is built.</summary>
    public static Vector3 CalculatePlanetSlotPosition(Vector3 starPosition, float radius, float distanceBetweenPlanets, int orbit) =>
        starPosition + new Vector3(CalculateOrbitRadius(radius, distanceBetweenPlanets, orbit), 0, 0);

    /// <summary>Returns where a planet is after some time. A planet that is off its orbit is put back on it.</summary>
    /// <param name="radius">Radius of the star remnant.</param>
    /// <param name="speed">World units per second along the orbit. Outer planets therefore need longer for a turn.</param>
    /// <param name="orbit">0 for the innermost orbit.</param>
    public static Vector3 CalculateNextPlanetPositionOnOrbit(
        Vector3 planetPosition, Vector3 centerPosition, float radius, float speed, float deltaTime, float distanceBetweenPlanets, int orbit)
    {
        var away = planetPosition - centerPosition;
        var orbitRadius = CalculateOrbitRadius(radius, distanceBetweenPlanets, orbit);
        return centerPosition + Bearing.At(Bearing.Of(away) + speed / orbitRadius * deltaTime) * orbitRadius;
    }
}
