namespace Quenvell.Game;

/// <summary>Where planets go round what is left of their star: circles on the plane, each as far outside the one before.</summary>
public static class PlanetUtilsSystem
{
    /// <summary>From one orbit to the next in a solar system.</summary>
    public const float DistanceBetweenPlanets = 140;

    /// <summary>From one orbit to the next where a sector shows its systems small.</summary>
    public const float DistanceBetweenSimplifiedPlanets = 160;

    public static float CalculateOrbitRadius(float radius, float distanceBetweenPlanets, int orbit) => (orbit + 1) * distanceBetweenPlanets + radius;

    /// <summary>The point of an orbit where a planet is built.</summary>
    public static Vector3 CalculatePlanetSlotPosition(Vector3 starPosition, float radius, float distanceBetweenPlanets, int orbit) =>
        starPosition + new Vector3(CalculateOrbitRadius(radius, distanceBetweenPlanets, orbit), 0, 0);

    public static Vector3 CalculateRandomPlanetPositionOnOrbit(Vector3 starPosition, float radius, float distanceBetweenPlanets, int orbit, uint seed) =>
        PointOnOrbit(starPosition, CalculateOrbitRadius(radius, distanceBetweenPlanets, orbit), new SeededRandom(seed).Part() * MathF.Tau);

    /// <summary>Where a planet is after some seconds. One that is off its orbit is put back on it.</summary>
    /// <param name="planetPosition">Where it is now.</param>
    /// <param name="centerPosition">The middle of its orbit.</param>
    /// <param name="radius">Of what it circles.</param>
    /// <param name="speed">World units a second along the orbit, so that outer planets take longer for a turn.</param>
    /// <param name="deltaTime">Seconds.</param>
    /// <param name="distanceBetweenPlanets">From one orbit to the next.</param>
    /// <param name="orbit">0 is the innermost.</param>
    public static Vector3 CalculateNextPlanetPositionOnOrbit(
        Vector3 planetPosition, Vector3 centerPosition, float radius, float speed, float deltaTime, float distanceBetweenPlanets, int orbit)
    {
        var away = planetPosition - centerPosition;
        var orbitRadius = CalculateOrbitRadius(radius, distanceBetweenPlanets, orbit);
        return PointOnOrbit(centerPosition, orbitRadius, MathF.Atan2(away.Z, away.X) + speed / orbitRadius * deltaTime);
    }

    private static Vector3 PointOnOrbit(Vector3 centre, float radius, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return centre + new Vector3(cos, 0, sin) * radius;
    }
}
