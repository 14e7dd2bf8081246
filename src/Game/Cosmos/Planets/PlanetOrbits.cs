namespace Quenvell.Game;

/// <summary>
/// Keeps orbits free for new planets, and finds the places on all orbits. A star remnant has one free orbit at a time, and the next one opens when the player
/// builds a planet there.
/// </summary>
public sealed class PlanetOrbits(
    PlanetManager planets, PlanetsSO settings, StarMediator stars, SpaceMediator space, ECSManagerSystem world, SignalBus signalBus, Lifetime lifetime)
    : ISpaceSteps, IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<CreatePlanetSignal>(OnCreatePlanet, lifetime);
        signalBus.Subscribe<CreateFirstPlanetSlotSignal>(signal => CreatePlanetSlot(signal.ParentUID), lifetime);
    }

    public IEnumerable<SpaceStep> StepsFor(SpaceBuild build)
    {
        if (build.View == SpaceViewTypeEnum.SolarSystem)
            yield return new(SpaceStepPlace.Planets, SystemTypeEnum.PlanetSpawnerSystem, Spawning(build.UID, isNew: false));
    }

    /// <summary>Returns the place on the orbit where the planet is built, or null while its solar system isn't shown.</summary>
    public Vector3? GetPlanetSlotPosition(string uid) =>
        space.GetCurrentSolarSystem() is { } system && planets.GetDataFromSave(uid) is { } planet && planet.ParentUID == system && Place(planet) is { } place
            ? place.SlotPosition
            : null;

    /// <summary>Returns the planets around a star, including the free orbit.</summary>
    private IEnumerable<PlanetComponentData> FindAround(string star) =>
        planets.GetDataFromSave().Where(planet => planet.ParentUID == star).Select(Place).OfType<PlanetComponentData>();

    private SupernovaRemnantConfigurationSO? GetRemnant(StarData star) =>
        stars.GetSupernovaRemnantConfigurations().GetValueOrDefault(star.SupernovaRemnantType);

    private PlanetComponentData? Place(PlanetData planet) => stars.GetDataFromSave(planet.ParentUID) is { } star && GetRemnant(star) is { } remnant
        ? new PlanetComponentData(
            planet, star.StarPosition, remnant.Radius, planets.GetCategory(planet)?.Radius ?? 0,
            settings.Planets.GetValueOrDefault(planet.StructureType)?.Speed ?? 0)
        : null;

    private PlanetSpawnerSystemParameters Spawning(string star, bool isNew) => new()
    {
        Planets = [.. FindAround(star)],
        IsNew = isNew,
    };

    /// <summary>Updates the planets in the world if the player is in this solar system.</summary>
    private void Reload(string star)
    {
        if (space.GetCurrentSolarSystem() == star) world.StartScenario(new Scenario((SystemTypeEnum.PlanetSpawnerSystem, Spawning(star, isNew: true))));
    }

    /// <summary>Opens the next free orbit of a star, unless one is still free or the star has no more. Shows the planets as they are then.</summary>
    private void CreatePlanetSlot(string star)
    {
        var around = planets.GetDataFromSave().FindAll(planet => planet.ParentUID == star);
        if (stars.GetDataFromSave(star) is { } data && GetRemnant(data) is { } remnant && around.Count < remnant.OrbitCount
            && !around.Exists(static planet => planet.IsSlot))
        {
            planets.AddElementToSave(new PlanetData
            {
                UID = StringGenerator.GenerateStringGUID(),
                ParentUID = star,
                StructureType = StructureTypeEnum.PlanetSlot,
                CurrentPlanetState = PlanetStateEnum.Configuration,
                Orbit = around.Count,
            });
        }

        Reload(star);
    }

    private void OnCreatePlanet(CreatePlanetSignal signal)
    {
        if (planets.GetDataFromSave(signal.UID) is { IsSlot: false } planet) CreatePlanetSlot(planet.ParentUID);
    }
}
