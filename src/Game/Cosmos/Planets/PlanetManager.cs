namespace Quenvell.Game;

/// <summary>Keeps the planets of all stars, and builds them.</summary>
public sealed class PlanetManager(
    SaveManager saveManager, PlanetsSO settings, StarMediator stars, TimeManager timers, SignalBus signalBus, Lifetime lifetime)
    : PlanetSavableObject(saveManager), IInitializable
{
    /// <summary>Planets that are being built begin again if their timer was lost.</summary>
    public void Initialize()
    {
        InitializeSave();
        signalBus.Subscribe<CreatePlanetSignal>(OnCreatePlanet, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        foreach (var planet in GetDataFromSave())
        {
            if (planet.CurrentPlanetState == PlanetStateEnum.Build && timers.GetTimeDataByGUID(planet.UID) is null) StartPlanetBuild(planet);
        }
    }

    /// <summary>Returns null for a free orbit.</summary>
    public PlanetElementData? GetCategory(PlanetData planet) =>
        settings.Planets.TryGetValue(planet.StructureType, out var type) ? type.PlanetElementData.ElementAtOrDefault(planet.Category) : null;

    /// <summary>Returns the name of the star and the letter of the planet, as in "Cethirob".</summary>
    public string GetFullName(PlanetData planet) =>
        (stars.GetDataFromSave(planet.ParentUID) is { } star ? stars.GetStarName(star.NameIndex) : "") + PlanetUtils.GetPlanetSymbolByOrbit(planet.Orbit);

    /// <summary>Returns the name of the planet's type.</summary>
    public string GetTitle(PlanetData planet) => settings.Planets.GetValueOrDefault(planet.StructureType)?.PlanetTitle ?? "";

    /// <summary>Returns the seconds after which the planet brings something again and again.</summary>
    public int GetCycleTime(PlanetData planet) => settings.Planets.GetValueOrDefault(planet.StructureType)?.ProductionTime ?? 0;

    private void StartPlanetBuild(PlanetData planet) =>
        signalBus.Fire(new RegisterTimeSignal { UID = planet.UID, Id = CompletedActionTypeEnum.PlanetBuild, Duration = GetCategory(planet)?.BuildTime ?? 0 });

    private void OnCreatePlanet(CreatePlanetSignal signal)
    {
        if (GetDataFromSave(signal.UID) is not { IsSlot: true } planet) return;
        var type = settings.Planets[signal.StructureType];
        planet.StructureType = signal.StructureType;
        planet.PlanetGroupType = type.PlanetGroupType;
        planet.Category = signal.CategoryIndex;
        planet.CurrentPlanetState = PlanetStateEnum.Build;
        planet.NameIndex = CurrentPlanetNameIndex;
        IncreaseCurrentPlanetNameIndex();
        SaveFields(forceImmediateWrite: true);
        StartPlanetBuild(planet);
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.PlanetBuild
            || GetDataFromSave(signal.GUID) is not { CurrentPlanetState: PlanetStateEnum.Build } planet)
        {
            return;
        }

        planet.CurrentPlanetState = PlanetStateEnum.Production;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new PlanetStateModifySignal { UID = planet.UID, NewPlanetState = planet.CurrentPlanetState });
    }
}
