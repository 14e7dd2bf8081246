namespace Quenvell.Game.ECS;

/// <summary>A planet of the solar system that is shown, or its free orbit.</summary>
/// <param name="Planet">The saved record itself, not a copy.</param>
/// <param name="Centre">Position of the star.</param>
/// <param name="PlanetRadius">0 for a free orbit.</param>
/// <param name="Speed">World units per second.</param>
public readonly record struct PlanetComponentData(PlanetData Planet, Vector3 Centre, float SupernovaRemnantRadius, float PlanetRadius, float Speed)
{
    /// <summary>Distance at which a planet or a free orbit notices the player. Whoever is at one of them is too far away from the next one.</summary>
    public const float Reach = PlanetUtilsSystem.DistanceBetweenPlanets / 2;

    public bool IsSlot => PlanetRadius == 0;

    public float OrbitRadius =>
        PlanetUtilsSystem.CalculateOrbitRadius(SupernovaRemnantRadius, PlanetUtilsSystem.DistanceBetweenPlanets, Planet.Orbit);

    /// <summary>Place on the orbit where the planet is built.</summary>
    public Vector3 SlotPosition =>
        PlanetUtilsSystem.CalculatePlanetSlotPosition(Centre, SupernovaRemnantRadius, PlanetUtilsSystem.DistanceBetweenPlanets, Planet.Orbit);

    /// <summary>Returns where the planet is some seconds after it was at a place.</summary>
    public Vector3 PlaceAfter(Vector3 place, float seconds) => PlanetUtilsSystem.CalculateNextPlanetPositionOnOrbit(
        place, Centre, SupernovaRemnantRadius, Speed, seconds, PlanetUtilsSystem.DistanceBetweenPlanets, Planet.Orbit);
}
