namespace Quenvell.Game;

/// <summary>Something that the player may want to fly to.</summary>
/// <param name="Name">What he reads.</param>
/// <param name="Sign">What he sees.</param>
/// <param name="Place">Where it is.</param>
public readonly record struct SpaceGoal(string Name, string Sign, Vector3 Place);

/// <summary>Knows what waits for the player in the view of space that is shown, and by what he finds back when nothing does.</summary>
public sealed class SpaceGoals(
    GalaxySectorController sector, SolarSystemController systems, StarburstRegionManager regions, BlackHoleManager blackHoles, BlackHoleUpgrades upgrades,
    StarMediator stars, PlanetManager planets)
{
    /// <summary>Whether a view of space is shown at all.</summary>
    public bool AreThere => sector.IsActive || systems.IsActive;

    /// <summary>Places to open, to pay or to build on, what is to be gathered, and a black hole that can grow.</summary>
    public IEnumerable<SpaceGoal> FindWaiting()
    {
        if (Star is { } star) return FindWaitingAround(star);
        if (!sector.IsActive) return [];
        return
        [
            .. regions.GetDataFromSave().Where(static region => region.StarburstRegionState == StarburstRegionStateEnum.Center)
                .Select(static region => new SpaceGoal("Free region", "galaxy", region.WorldPosition)),
            .. sector.Labels.Where(static site => !site.IsFinished).Select(static site => new SpaceGoal("Site of a star", "star", site.WorldPosition)),
            .. AllStars.Where(static star => star.CurrentStarState == StarStateEnum.StarCore).Select(CoreOf),
            .. blackHoles.GetDataFromSave().Where(upgrades.HasEnoughStars).Select(static hole => new SpaceGoal("Black hole", "ring", hole.WorldPosition)),
        ];
    }

    public IEnumerable<SpaceGoal> FindLandmarks()
    {
        if (Star is { } star) return [ItselfOf(star)];
        return sector.IsActive ? [.. blackHoles.GetDataFromSave().Select(static hole => new SpaceGoal("Black hole", "ring", hole.WorldPosition)), .. AllStars.Select(ItselfOf)] : [];
    }

    /// <summary>The one whose system is shown.</summary>
    private StarData? Star => systems is { IsActive: true, CurrentSolarSystem: { } system } ? stars.GetDataFromSave(system) : null;

    private List<StarData> AllStars => stars.GetDataFromSave() ?? [];

    private static SpaceGoal CoreOf(StarData star) => new("Star core", "star", star.StarPosition);

    private SpaceGoal ItselfOf(StarData star) => new(stars.GetStarName(star.NameIndex) ?? "", "star", star.StarPosition);

    private IEnumerable<SpaceGoal> FindWaitingAround(StarData star)
    {
        if (star.CurrentStarState == StarStateEnum.StarCore) yield return CoreOf(star);
        if (planets.GetDataFromSave().Find(planet => planet.ParentUID == star.StarUID && planet.StructureType == StructureTypeEnum.PlanetSlot) is { } slot
            && planets.GetPlanetSlotPosition(slot.UID) is { } place)
        {
            yield return new SpaceGoal("Free orbit", "planet", place);
        }
    }
}
