namespace Quenvell.Game;

/// <summary>What others may ask about planets.</summary>
public sealed class PlanetMediator(Lazy<PlanetManager> planets, Lazy<PlanetPositionSystem> positions, PlanetsSO settings)
{
    /// <summary>The live list, with the free places.</summary>
    public List<PlanetData> GetDataFromSave() => planets.Value.GetDataFromSave();

    public PlanetData? GetDataFromSave(string uid) => planets.Value.GetDataFromSave(uid);

    /// <summary>Something circles the star besides its free place.</summary>
    public bool HasPlanets(string star) => GetDataFromSave().Exists(planet => planet.ParentUID == star && planet.StructureType != StructureTypeEnum.PlanetSlot);

    public Dictionary<StructureTypeEnum, PlanetSO> GetPlanetSettings() => settings.Planets;

    /// <summary>Until a planet is built.</summary>
    public MissionWait WaitFor(PlanetData planet) => planets.Value.WaitFor(planet);

    /// <summary>Where a planet is built. There is none while no solar system is shown.</summary>
    public Vector3? GetPlanetSlotPosition(string uid) => planets.Value.GetPlanetSlotPosition(uid);

    /// <summary>Where a planet is now, if one can see it.</summary>
    public Vector3? GetCurrentPlanetPosition(string uid) => positions.Value.GetPosition(uid);
}
