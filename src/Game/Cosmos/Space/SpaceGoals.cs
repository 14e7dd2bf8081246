namespace Quenvell.Game;

/// <summary>Something that the player may want to fly to.</summary>
/// <param name="Name">What he reads.</param>
/// <param name="Sign">What he sees.</param>
/// <param name="Place">Where it is.</param>
public readonly record struct SpaceGoal(string Name, string Sign, Vector3 Place);

/// <summary>Knows what waits for the player in the view of space that is shown, and by what he finds back when nothing does.</summary>
public sealed class SpaceGoals(
    GalaxySectorController sector, SolarSystemController systems, StarburstRegionMediator regions, BlackHoleMediator blackHoles, BlackHoleUpgrades upgrades,
    StarMediator stars, PlanetMediator planets, CivilizationManager civilizations)
{
    private const string FreeOrbit = "Free orbit";
    private const string Delivery = "Delivery";

    private readonly List<SpaceGoal> _found = [];

    private bool AwaitDelivery => _found.Exists(static goal => goal.Name == Delivery);

    /// <summary>
    /// Peoples whose wish the player can grant, places to open, to pay or to build on, what is to be gathered, and a black hole that can
    /// grow. Some orbit is always free, so orbits are left out while peoples wait. Good until the next question.
    /// </summary>
    public List<SpaceGoal> FindWaiting()
    {
        _found.Clear();
        if (systems.ShownStar is { } star) AddWaitingAround(star);
        else if (sector.IsActive) AddWaitingInSector();
        return _found;
    }

    /// <summary>What can be seen from afar. Good until the next question.</summary>
    public List<SpaceGoal> FindLandmarks()
    {
        _found.Clear();
        if (systems.ShownStar is { } shown)
        {
            AddStar(shown);
        }
        else if (sector.IsActive)
        {
            foreach (var hole in blackHoles.GetDataFromSave()) Add("Black hole", "ring", hole.WorldPosition);
            foreach (var star in stars.GetDataFromSave()) AddStar(star);
        }

        return _found;
    }

    private void Add(string name, string sign, Vector3 place) => _found.Add(new SpaceGoal(name, sign, place));

    private void AddStar(StarData star) => Add(stars.GetStarName(star.NameIndex), "star", star.StarPosition);

    private void AddCore(StarData star)
    {
        if (star.CurrentStarState == StarStateEnum.StarCore) Add("Star core", "star", star.StarPosition);
    }

    private void AddDelivery(CivilizationData civilization, Vector3? place)
    {
        if (place is { } there && civilizations.AwaitsDelivery(civilization)) Add(Delivery, "people", there);
    }

    private void AddWaitingInSector()
    {
        foreach (var civilization in civilizations.GetDataFromSave()) AddDelivery(civilization, stars.GetDataFromSave(civilization.ParentUID)?.StarPosition);
        foreach (var region in regions.GetDataFromSave()) if (region.StarburstRegionState == StarburstRegionStateEnum.Center) Add("Free region", "galaxy", region.WorldPosition);
        foreach (var site in sector.Labels) if (!site.IsFinished) Add("Star site", "star", site.WorldPosition);
        foreach (var star in stars.GetDataFromSave()) AddCore(star);
        foreach (var hole in blackHoles.GetDataFromSave()) if (upgrades.HasEnoughStars(hole)) Add("Black hole", "ring", hole.WorldPosition);
        if (AwaitDelivery) return;
        foreach (var planet in planets.GetDataFromSave())
            if (planet.StructureType == StructureTypeEnum.PlanetSlot && stars.GetDataFromSave(planet.ParentUID) is { } star) Add(FreeOrbit, "planet", star.StarPosition);
    }

    private void AddWaitingAround(StarData star)
    {
        AddCore(star);
        foreach (var civilization in civilizations.GetDataFromSave())
            if (civilization.ParentUID == star.StarUID) AddDelivery(civilization, planets.GetCurrentPlanetPosition(civilization.UID));
        if (AwaitDelivery) return;
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.ParentUID == star.StarUID && planet.StructureType == StructureTypeEnum.PlanetSlot && planets.GetPlanetSlotPosition(planet.UID) is { } place)
                Add(FreeOrbit, "planet", place);
        }
    }
}
