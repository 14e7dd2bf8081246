namespace Quenvell.Game;

/// <summary>What others may ask about planets.</summary>
public sealed class PlanetMediator
{
    public Func<List<PlanetData>?>? DataListFromSaveRequested { get; set; }

    public Func<string, PlanetData?>? DataFromSaveRequested { get; set; }

    public Func<Dictionary<StructureTypeEnum, PlanetSO>?>? PlanetSettingsRequested { get; set; }

    public Func<string, Vector3?>? PlanetSlotPositionRequested { get; set; }

    public Func<string, Vector3?>? PlanetCurrentPositionRequested { get; set; }

    /// <summary>The live list, with the free places.</summary>
    public List<PlanetData>? GetDataFromSave() => DataListFromSaveRequested?.Invoke();

    public PlanetData? GetDataFromSave(string uid) => DataFromSaveRequested?.Invoke(uid);

    /// <summary>Something circles the star besides its free place.</summary>
    public bool HasPlanets(string star) => GetDataFromSave()?.Exists(planet => planet.ParentUID == star && planet.StructureType != StructureTypeEnum.PlanetSlot) ?? false;

    public Dictionary<StructureTypeEnum, PlanetSO>? GetPlanetSettings() => PlanetSettingsRequested?.Invoke();

    /// <summary>Where a planet is built. There is none while no solar system is shown.</summary>
    public Vector3? GetPlanetSlotPosition(string uid) => PlanetSlotPositionRequested?.Invoke(uid);

    /// <summary>Where a planet is now, if one can see it.</summary>
    public Vector3? GetCurrentPlanetPosition(string uid) => PlanetCurrentPositionRequested?.Invoke(uid);
}
