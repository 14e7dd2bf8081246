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
    public IEnumerable<PlanetComponentData> FindAround(string star) =>
        planets.GetDataFromSave().Where(planet => planet.ParentUID == star).Select(Place).OfType<PlanetComponentData>();

    /// <summary>
    /// Returns one more orbit for a star whose own orbits are all taken, or null. No star has more than the remnant with the most orbits. The orbit is free for
    /// a planet only after <see cref="Open"/>.
    /// </summary>
    internal PlanetData? FindExtraOrbit(StarData star) =>
        GetRemnant(star) is { OrbitCount: > 0 and var own }
        && FindNextOrbit(star.StarUID, stars.GetSupernovaRemnantConfigurations().Values.Max(static remnant => remnant.OrbitCount)) is { } next
        && next.Orbit >= own
            ? next
            : null;

    /// <summary>Whether this is more than the usual number of orbits around its star, so that it is there for a people without another home.</summary>
    internal bool IsExtra(PlanetData orbit) =>
        stars.GetDataFromSave(orbit.ParentUID) is { } star && GetRemnant(star) is { OrbitCount: var own } && orbit.Orbit >= own;

    internal void Open(PlanetData orbit)
    {
        planets.AddElementToSave(orbit);
        Reload(orbit.ParentUID);
    }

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
        if (stars.GetDataFromSave(star) is { } data && GetRemnant(data) is { } remnant && FindNextOrbit(star, remnant.OrbitCount) is { } orbit)
            planets.AddElementToSave(orbit);
        Reload(star);
    }

    /// <summary>Returns the next orbit of a star, which isn't saved yet. Null if one is still free or the star has as many as this.</summary>
    private PlanetData? FindNextOrbit(string star, int most)
    {
        var around = planets.GetDataFromSave().FindAll(planet => planet.ParentUID == star);
        return around.Count >= most || around.Exists(static planet => planet.IsSlot)
            ? null
            : new PlanetData
            {
                UID = StringGenerator.GenerateStringGUID(),
                ParentUID = star,
                StructureType = StructureTypeEnum.PlanetSlot,
                CurrentPlanetState = PlanetStateEnum.Configuration,
                Orbit = around.Count,
            };
    }

    private void OnCreatePlanet(CreatePlanetSignal signal)
    {
        if (planets.GetDataFromSave(signal.UID) is { IsSlot: false } planet) CreatePlanetSlot(planet.ParentUID);
    }
}
