namespace Quenvell.Game;

public sealed class PlanetMediator(
    PlanetManager planets, PlanetOrbits orbits, PlanetPositionSystem positions, PlanetsSO settings)
{
    /// <summary>Returns the list itself, not a copy. It includes free orbits.</summary>
    public List<PlanetData> GetDataFromSave() => planets.GetDataFromSave();

    public PlanetData? GetDataFromSave(string uid) => planets.GetDataFromSave(uid);

    /// <summary>Whether a planet circles the star. Free orbits don't count.</summary>
    public bool HasPlanets(string star) => GetDataFromSave().Exists(planet => planet.ParentUID == star && !planet.IsSlot);

    public Dictionary<StructureTypeEnum, PlanetSO> GetPlanetSettings() => settings.Planets;

    /// <inheritdoc cref="PlanetManager.GetCategory"/>
    public PlanetElementData? GetCategory(PlanetData planet) => planets.GetCategory(planet);

    /// <summary>Returns the place on the orbit where the planet is built, or null while its solar system isn't shown.</summary>
    public Vector3? GetPlanetSlotPosition(string uid) => orbits.GetPlanetSlotPosition(uid);

    /// <summary>Returns null while the planet's solar system isn't shown.</summary>
    public Vector3? GetCurrentPlanetPosition(string uid) => positions.GetPosition(uid);
}
