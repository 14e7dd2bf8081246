namespace Quenvell.Game;

/// <summary>
/// Keeps the planets of all stars. A star remnant has one free orbit at a time, and the next one opens when the player builds a planet there. A finished planet
/// produces forever.
/// </summary>
public sealed class PlanetManager : PlanetSavableObject, IProducers, IPromises, ISpaceSteps, IInitializable
{
    private readonly PlanetsSO _settings;
    private readonly StarMediator _stars;
    private readonly SpaceMediator _space;
    private readonly TimeManager _timers;
    private readonly ECSManagerSystem _world;
    private readonly SignalBus _signalBus;

    public PlanetManager(
        SaveManager saveManager, PlanetsSO settings, StarMediator stars, SpaceMediator space, TimeManager timers,
        ECSManagerSystem world, SignalBus signalBus, Lifetime lifetime)
        : base(saveManager)
    {
        (_settings, _stars, _space, _timers, _world, _signalBus) = (settings, stars, space, timers, world, signalBus);
        signalBus.Subscribe<CreatePlanetSignal>(OnCreatePlanet, lifetime);
        signalBus.Subscribe<CreateFirstPlanetSlotSignal>(OnCreateFirstPlanetSlot, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<SpaceSignal>(OnVisit, lifetime);
    }

    public string ProducerName => "Planet";

    public CompletedActionTypeEnum CycleTimer => CompletedActionTypeEnum.PlanetProduction;

    public CompletedActionTypeEnum PreviousCycleTimer => CompletedActionTypeEnum.PlanetProductionPrevious;

    /// <summary>Planets that are being built begin again if their timer was lost.</summary>
    public void Initialize()
    {
        InitializeSave();
        foreach (var planet in GetDataFromSave())
        {
            if (planet.CurrentPlanetState == PlanetStateEnum.Build && _timers.GetTimeDataByGUID(planet.UID) is null) StartPlanetBuild(planet);
        }
    }

    public IEnumerable<ProductionCycle> GetCycles()
    {
        foreach (var planet in GetDataFromSave())
        {
            if (planet.CurrentPlanetState != PlanetStateEnum.Production || GetCategory(planet) is not { } category) continue;
            yield return new ProductionCycle(
                planet.UID, _settings.Planets[planet.StructureType].ProductionTime, category.ResourcesRequired, category.ResourcesProduction);
        }
    }

    /// <summary>Returns the planets that are being built. Finished ones wait for a people, so <see cref="Newcomers"/> announces them.</summary>
    public IEnumerable<Promise> FindPromises() =>
        GetDataFromSave().Where(static planet => planet.CurrentPlanetState == PlanetStateEnum.Build).Select(Announce);

    public Promise Announce(PlanetData planet)
    {
        var gain = $"Makes {ResourceTexts.NamesOf(GetCategory(planet)?.ResourcesProduction.Keys ?? Enumerable.Empty<ResourceTypeEnum>())}";
        return new Promise(PromiseKindEnum.Planet, GetFullName(planet), gain, SecondsToBuild(planet))
        {
            Planet = planet, Begun = _timers.RequestTimestampStart(planet.UID, CompletedActionTypeEnum.PlanetBuild),
        };
    }

    public IEnumerable<SpaceStep> StepsFor(SpaceBuild build)
    {
        if (build.View == SpaceViewTypeEnum.SolarSystem)
            yield return new(SpaceStepPlace.Planets, SystemTypeEnum.PlanetSpawnerSystem, Spawning(build.UID, isNew: false));
    }

    /// <summary>Returns null for a free orbit.</summary>
    public PlanetElementData? GetCategory(PlanetData planet) =>
        _settings.Planets.TryGetValue(planet.StructureType, out var type) ? type.PlanetElementData.ElementAtOrDefault(planet.Category) : null;

    /// <summary>Returns the name of the star and the letter of the planet, as in "Cethiro b".</summary>
    public string GetFullName(PlanetData planet) =>
        (_stars.GetDataFromSave(planet.ParentUID) is { } star ? $"{_stars.GetStarName(star.NameIndex)} " : "")
        + PlanetUtils.GetPlanetSymbolByOrbit(planet.Orbit);

    /// <summary>Returns the name of the planet's type.</summary>
    public string GetTitle(PlanetData planet) => _settings.Planets.GetValueOrDefault(planet.StructureType)?.PlanetTitle ?? "";

    /// <summary>Returns the seconds after which the planet brings something again and again.</summary>
    public int GetCycleTime(PlanetData planet) => _settings.Planets.GetValueOrDefault(planet.StructureType)?.ProductionTime ?? 0;

    /// <summary>Returns how far the planet is built, from 0 to 1.</summary>
    public float GetBuiltPart(PlanetData planet) => planet.CurrentPlanetState == PlanetStateEnum.Build
        ? (float)Math.Clamp(_timers.RequestCurrentDurationRatio(planet.UID, CompletedActionTypeEnum.PlanetBuild), 0, 1)
        : 1;

    /// <summary>Tells how long the planet still takes, as in "Obsidian Crown is done in 1h 50m".</summary>
    public MissionWait WaitFor(PlanetData planet) =>
        new(() => $"{GetTitle(planet)} is done in {TimeUtils.ToLength(SecondsToBuild(planet))}", () => SecondsToBuild(planet));

    /// <summary>Returns the place on the orbit where the planet is built, or null while its solar system isn't shown.</summary>
    public Vector3? GetPlanetSlotPosition(string uid) =>
        _space.GetCurrentSolarSystem() is { } system && GetDataFromSave(uid) is { } planet && planet.ParentUID == system && Place(planet) is { } place
            ? place.SlotPosition
            : null;

    /// <summary>Returns the own number of the planet that the player would build now on this free orbit, so that they can see it before.</summary>
    public float OwnOfNext(PlanetData slot) => PlanetUtils.OwnOf(CurrentPlanetNameIndex, slot.Orbit);

    /// <summary>Returns the planets around a star, including the free orbit.</summary>
    public IEnumerable<PlanetComponentData> FindAround(string star) =>
        GetDataFromSave().Where(planet => planet.ParentUID == star).Select(Place).OfType<PlanetComponentData>();

    /// <summary>
    /// Returns one more orbit for a star whose own orbits are all taken, or null. No star has more than the remnant with the most orbits. The orbit is free for
    /// a planet only after <see cref="Open"/>.
    /// </summary>
    internal PlanetData? FindExtraOrbit(StarData star) =>
        GetRemnant(star) is { OrbitCount: > 0 and var own }
        && FindNextOrbit(star.StarUID, _stars.GetSupernovaRemnantConfigurations().Values.Max(static remnant => remnant.OrbitCount)) is { } next
        && next.Orbit >= own
            ? next
            : null;

    /// <summary>Whether this is more than the usual number of orbits around its star, so that it is there for a people without another home.</summary>
    internal bool IsExtra(PlanetData orbit) =>
        _stars.GetDataFromSave(orbit.ParentUID) is { } star && GetRemnant(star) is { OrbitCount: var own } && orbit.Orbit >= own;

    internal void Open(PlanetData orbit)
    {
        AddElementToSave(orbit);
        Reload(orbit.ParentUID);
    }

    private SupernovaRemnantConfigurationSO? GetRemnant(StarData star) =>
        _stars.GetSupernovaRemnantConfigurations().GetValueOrDefault(star.SupernovaRemnantType);

    private PlanetComponentData? Place(PlanetData planet) => _stars.GetDataFromSave(planet.ParentUID) is { } star && GetRemnant(star) is { } remnant
        ? new PlanetComponentData(
            planet, star.StarPosition, remnant.Radius, GetCategory(planet)?.Radius ?? 0, _settings.Planets.GetValueOrDefault(planet.StructureType)?.Speed ?? 0)
        : null;

    private PlanetSpawnerSystemParameters Spawning(string star, bool isNew) => new()
    {
        Planets = [.. FindAround(star)],
        IsNew = isNew,
    };

    /// <summary>Updates the planets in the world if the player is in this solar system.</summary>
    private void Reload(string star)
    {
        if (_space.GetCurrentSolarSystem() == star) _world.StartScenario(new Scenario((SystemTypeEnum.PlanetSpawnerSystem, Spawning(star, isNew: true))));
    }

    /// <summary>Opens the next free orbit of a star, unless one is still free or the star has no more.</summary>
    private void CreatePlanetSlot(string star)
    {
        if (_stars.GetDataFromSave(star) is { } data && GetRemnant(data) is { } remnant && FindNextOrbit(star, remnant.OrbitCount) is { } orbit)
            AddElementToSave(orbit);
    }

    /// <summary>Returns the next orbit of a star, which isn't saved yet. Null if one is still free or the star has as many as this.</summary>
    private PlanetData? FindNextOrbit(string star, int most)
    {
        var planets = GetDataFromSave().FindAll(planet => planet.ParentUID == star);
        return planets.Count >= most || planets.Exists(static planet => planet.IsSlot)
            ? null
            : new PlanetData
            {
                UID = StringGenerator.GenerateStringGUID(),
                ParentUID = star,
                StructureType = StructureTypeEnum.PlanetSlot,
                CurrentPlanetState = PlanetStateEnum.Configuration,
                Orbit = planets.Count,
            };
    }

    private double SecondsToBuild(PlanetData planet) => _timers.SecondsLeft(planet.UID, CompletedActionTypeEnum.PlanetBuild);

    private void StartPlanetBuild(PlanetData planet) =>
        _signalBus.Fire(new RegisterTimeSignal { UID = planet.UID, Id = CompletedActionTypeEnum.PlanetBuild, Duration = GetCategory(planet)?.BuildTime ?? 0 });

    private void OnCreateFirstPlanetSlot(CreateFirstPlanetSlotSignal signal)
    {
        CreatePlanetSlot(signal.ParentUID);
        Reload(signal.ParentUID);
    }

    private void OnCreatePlanet(CreatePlanetSignal signal)
    {
        if (GetDataFromSave(signal.UID) is not { IsSlot: true } planet) return;
        var type = _settings.Planets[signal.StructureType];
        planet.StructureType = signal.StructureType;
        planet.PlanetGroupType = type.PlanetGroupType;
        planet.Category = signal.CategoryIndex;
        planet.CurrentPlanetState = PlanetStateEnum.Build;
        planet.NameIndex = CurrentPlanetNameIndex;
        IncreaseCurrentPlanetNameIndex();
        SaveFields(forceImmediateWrite: true);
        StartPlanetBuild(planet);
        CreatePlanetSlot(planet.ParentUID);
        Reload(planet.ParentUID);
    }

    private void OnVisit(SpaceSignal signal)
    {
        if (signal.SpaceViewToShow != SpaceViewTypeEnum.SolarSystem) return;
        var unseen = GetDataFromSave().FindAll(planet => planet.IsUnseen && planet.ParentUID == signal.GUID);
        if (unseen.Count == 0) return;
        foreach (var planet in unseen) planet.IsUnseen = false;
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>The first cycle is free. It begins at the moment when the planet was finished, even if the game was closed then.</summary>
    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.PlanetBuild
            || GetDataFromSave(signal.GUID) is not { CurrentPlanetState: PlanetStateEnum.Build } planet)
        {
            return;
        }

        planet.CurrentPlanetState = PlanetStateEnum.Production;
        planet.IsUnseen = _space.GetCurrentSolarSystem() != planet.ParentUID;
        SaveFields(forceImmediateWrite: true);
        _signalBus.Fire(new PlanetStateModifySignal { UID = planet.UID, NewPlanetState = planet.CurrentPlanetState });
        var news = Announce(planet);
        _signalBus.Fire(new ReadySignal(news));
        if (!planet.IsUnseen) _signalBus.Fire(new TriumphSignal("NEW PLANET", news.Name, news.Gain));
        this.BeginCycle(planet.UID, _settings.Planets[planet.StructureType].ProductionTime, _signalBus, signal.Ended);
    }
}
