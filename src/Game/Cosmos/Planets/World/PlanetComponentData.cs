namespace Quenvell.Game.ECS;

/// <summary>A planet of the solar system that is shown, or the free place for one.</summary>
/// <param name="Planet">The live record.</param>
/// <param name="Centre">What it circles.</param>
/// <param name="SupernovaRemnantRadius">The size of that.</param>
/// <param name="PlanetRadius">Its own; 0 for a free place.</param>
/// <param name="Speed">World units a second.</param>
public readonly record struct PlanetComponentData(PlanetData Planet, Vector3 Centre, float SupernovaRemnantRadius, float PlanetRadius, float Speed)
{
    /// <summary>It notices the player so far outside its surface, and nobody who is at the free place of the next orbit.</summary>
    private const float Surroundings = 30;

    /// <summary>The same of a free place, whose ring the player touches then.</summary>
    private const float SlotSurroundings = 60;

    /// <summary>Nothing is built there yet.</summary>
    public bool IsSlot => PlanetRadius == 0;

    public float Reach => IsSlot ? SlotSurroundings : PlanetRadius + Surroundings;

    public float OrbitRadius =>
        PlanetUtilsSystem.CalculateOrbitRadius(SupernovaRemnantRadius, PlanetUtilsSystem.DistanceBetweenPlanets, Planet.Orbit);

    /// <summary>Where it is built.</summary>
    public Vector3 SlotPosition =>
        PlanetUtilsSystem.CalculatePlanetSlotPosition(Centre, SupernovaRemnantRadius, PlanetUtilsSystem.DistanceBetweenPlanets, Planet.Orbit);
}
