using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Something that the player may want to fly to.</summary>
/// <param name="Name">What it is.</param>
/// <param name="Sign">What he sees.</param>
/// <param name="Place">Where it is.</param>
/// <param name="Leave">Takes him out of the view that is shown. Without it he flies.</param>
/// <param name="IsShown">The place can be seen in this view.</param>
/// <param name="Radius">Of what is there, if it is so large that a sign would hide it.</param>
/// <param name="Whose">The star's name, where the player has read of it, or that of the planet that he should build.</param>
/// <param name="Kind">Of what waits in space.</param>
public readonly record struct WayGoal(
    string Name, string Sign, Vector3 Place, Action? Leave = null, bool IsShown = true, float Radius = 0, string Whose = "", SpaceGoalEnum Kind = None)
{
    /// <summary>What he reads.</summary>
    public string Text => Whose.Length == 0 ? Name : $"{Name}: {Whose}";
}

/// <summary>Knows what waits for the player in the view of space that is shown, and by what he finds back when nothing does.</summary>
public sealed class SpaceGoals(
    GalaxySectorController sector, SolarSystemController systems, StarburstRegionMediator regions, BlackHoleMediator blackHoles, BlackHoleUpgrades upgrades,
    StarMediator stars, StarSites sites, PlanetMediator planets, CivilizationManager civilizations, UnmetPeoples unmet, WayToSector wayOut,
    PlanetSources sources, LayersModel layers)
{
    private static readonly Dictionary<SpaceGoalEnum, (string Name, string Sign)> Signs = new()
    {
        [Delivery] = ("Delivery", "people"),
        [TachyonDelivery] = ("Delivery for tachyons", "people"),
        [OpenWish] = ("Open wish", "people"),
        [NewPeople] = ("One more people", "people"), // Perhaps of a kind that he knows.
        [FreePlanet] = ("Free planet", "planet"),
        [FreeOrbit] = ("Free orbit", "planet"),
        [FreeRegion] = ("Free region", "galaxy"),
        [StarSite] = ("Star site", "star"),
        [HungrySite] = ("Hungry star site", "star"),
        [StarCore] = ("Star core", "star"),
        [RegionCore] = ("Core of a region", "star"),
        [BlackHole] = ("Black hole", "ring"),
    };

    /// <summary>What brings elements, the quickest first.</summary>
    private static readonly SpaceGoalEnum[] Supplies = [StarCore, FreeOrbit, StarSite, RegionCore, FreeRegion, HungrySite];

    /// <summary>Who would gather less than this part of what he lacks needn't fly there.</summary>
    private const double WorthTheWay = 0.1;

    /// <summary>Planets come so far in some seconds.</summary>
    private const float Drift = 40;

    private readonly List<WayGoal> _found = [];

    /// <summary>The player sees the black holes, and the way down in the middle.</summary>
    public bool IsOverSector => sector.IsActive;

    private bool CanLeave => systems.ShownStar is not null && blackHoles.GetDataFromSave().Exists(hole => hole.ParentUID == sector.CurrentGalaxySector);

    /// <summary>
    /// Peoples whose wish the player can grant or who would come, places to open, to pay or to build on, what is to be gathered, and a black hole that can
    /// grow. Some orbit is always free, so orbits are left out while anything else waits. Good until the next question.
    /// </summary>
    public List<WayGoal> FindWaiting()
    {
        Find(static found => found.RemoveAll(static goal => IsSpare(goal)));
        if (_found.Count > 0) return _found;
        FindAll();
        _found.RemoveAll(static goal => goal.Kind != FreeOrbit);
        return _found;
    }

    /// <summary>
    /// What takes missions of the kind forward, or prepares that. Until there is such a thing, whatever else waits, but no orbits, which
    /// would keep the player from the sector. Good until the next question.
    /// </summary>
    public List<WayGoal> FindFor(MissionTypeEnum mission) => FindFirst(WantedFor(mission));

    /// <summary>The same for whoever is short of something: where he can gather a good part of it, and what brings more.</summary>
    public List<WayGoal> FindSupplies(ResourceTypeEnum resource, double missing)
    {
        if (resource == ResourceTypeEnum.Tachyon) return FindFirst([TachyonDelivery]);
        var planet = sources.Find(resource, missing);
        FindFirst(Supplies, goal => !IsSupply(goal, resource, missing, planet));
        for (var i = 0; i < _found.Count; i++) if (_found[i].Kind == FreeOrbit) _found[i] = _found[i] with { Whose = planet?.PlanetTitle ?? "" };
        return _found;
    }

    /// <summary>Some of that is somewhere in the sector. Ends what an earlier question found.</summary>
    public bool HasSupplies(ResourceTypeEnum resource, double missing)
    {
        var planet = sources.Find(resource, missing);
        _found.Clear();
        AddInSector();
        return _found.Exists(goal => Supplies.Contains(goal.Kind) && IsSupply(goal, resource, missing, planet));
    }

    /// <summary>The next step for such missions, in whichever layer the player is. None if there is none. Ends what an earlier question found.</summary>
    public SpaceGoalEnum FindStep(MissionTypeEnum mission)
    {
        _found.Clear();
        AddInSector();
        return Array.Find(WantedFor(mission), kind => _found.Exists(goal => goal.Kind == kind));
    }

    /// <summary>Nothing is left to gather around any core of that kind.</summary>
    public bool AreBare(SpaceGoalEnum cores) => stars.GetDataFromSave().TrueForAll(star =>
        star is not { CurrentStarState: StarStateEnum.StarCore, PersistentParticlesToCollect.Count: > 0 } || KindOfCore(star) != cores);

    /// <summary>The same as it is now, if it still waits for the player where he is. Ends what an earlier question found.</summary>
    public WayGoal? FindAgain(WayGoal last)
    {
        if (IsSpare(last)) return null;
        FindAll();
        return FindAgain(_found, last);
    }

    /// <summary>The same among others, though it may have moved a little since.</summary>
    public static WayGoal? FindAgain(List<WayGoal> goals, WayGoal last)
    {
        foreach (var goal in goals) if (goal.Name == last.Name && Vector3.Distance(goal.Place, last.Place) < Drift) return goal;
        return null;
    }

    private List<WayGoal> FindFirst(SpaceGoalEnum[] kinds, Predicate<WayGoal>? isUseless = null)
    {
        // What takes it forward elsewhere goes before what only prepares it here.
        foreach (var kind in kinds)
        {
            Find(found => found.RemoveAll(goal => goal.Kind != kind || isUseless?.Invoke(goal) is true));
            if (_found.Count > 0) return _found;
        }

        if (FindWaiting().Exists(static goal => goal.Kind != FreeOrbit)) return _found;
        if (sector.IsActive) return FindLandmarks();
        if (!CanLeave) return _found;
        _found.Clear();
        foreach (var hole in blackHoles.GetDataFromSave()) _found.Add(ToSector(hole.WorldPosition));
        return _found;
    }

    /// <summary>What can be seen from afar. Good until the next question.</summary>
    public List<WayGoal> FindLandmarks()
    {
        _found.Clear();
        if (systems.ShownStar is { } shown)
        {
            AddStar(shown);
        }
        else if (sector.IsActive)
        {
            foreach (var hole in blackHoles.GetDataFromSave()) Add(BlackHole, hole.WorldPosition);
            foreach (var star in stars.GetDataFromSave()) AddStar(star);
        }

        return _found;
    }

    private static SpaceGoalEnum[] WantedFor(MissionTypeEnum mission) => mission switch
    {
        MissionTypeEnum.CivilizationTask => [TachyonDelivery, Delivery, OpenWish, NewPeople, FreePlanet],
        MissionTypeEnum.CreateCivilization => [NewPeople, FreePlanet, FreeOrbit],
        MissionTypeEnum.OwnPlanets => [FreeOrbit, StarCore, StarSite, RegionCore, FreeRegion, HungrySite],
        MissionTypeEnum.BlackHoleUpgrade or MissionTypeEnum.CreateStarburstRegion => [BlackHole, RegionCore, StarCore, StarSite, FreeRegion, HungrySite],
        MissionTypeEnum.CollectStarCore or MissionTypeEnum.BuildSupernovaRemnants or MissionTypeEnum.StructureOwning =>
            [StarCore, StarSite, RegionCore, FreeRegion, HungrySite],
        _ => [StarSite, FreeRegion, HungrySite],
    };

    /// <summary>It is always there, or nothing can be done with it yet.</summary>
    private static bool IsSpare(in WayGoal goal) => goal.Kind is FreePlanet or OpenWish or FreeOrbit or HungrySite;

    /// <summary>If a solar system has none of what is left after <paramref name="narrow"/>, but its sector has, the way leads out.</summary>
    private void Find(Action<List<WayGoal>> narrow)
    {
        FindAll();
        narrow(_found);
        if (_found.Count > 0 || !CanLeave) return;
        AddInSector();
        _found.RemoveAll(goal => goal.Place == systems.ShownStar?.StarPosition);
        narrow(_found);
        for (var i = 0; i < _found.Count; i++) _found[i] = ToSector(_found[i].Place);
    }

    private void FindAll()
    {
        _found.Clear();
        if (systems.ShownStar is { } star) AddAround(star);
        else if (sector.IsActive) AddInSector();
    }

    private bool IsSupply(in WayGoal goal, ResourceTypeEnum resource, double missing, PlanetSO? planet) => goal.Kind switch
    {
        StarCore => CountAround(goal.Place, resource) > WorthTheWay * missing,
        FreeOrbit => planet is not null,
        _ => true,
    };

    /// <summary>What still lies around the core of an exploded star.</summary>
    private int CountAround(Vector3 place, ResourceTypeEnum resource) =>
        stars.GetDataFromSave().Find(star => star.StarPosition == place)?.PersistentParticlesToCollect
            .Where(left => layers.ResourceTypeByParticleTypeLookup.GetValueOrDefault(left.Key) == resource).Sum(static left => left.Value) ?? 0;

    private SpaceGoalEnum KindOfCore(StarData star) => regions.GetDataFromSave(star.StarUID) is null ? StarCore : RegionCore;

    private WayGoal ToSector(Vector3 place) => new("To the sector", "galaxy", place, wayOut.Take, IsShown: false);

    private void Add(SpaceGoalEnum kind, Vector3 place, string whose = "") =>
        _found.Add(new WayGoal(Signs[kind].Name, Signs[kind].Sign, place, Whose: whose, Kind: kind));

    private void AddStar(StarData star) => _found.Add(new WayGoal(stars.GetStarName(star.NameIndex), "star", star.StarPosition));

    private void AddCore(StarData star)
    {
        if (star.CurrentStarState == StarStateEnum.StarCore) Add(KindOfCore(star), star.StarPosition, stars.GetStarName(star.NameIndex));
    }

    private void AddDelivery(CivilizationData civilization, Vector3? place)
    {
        if (place is not { } there) return;
        if (civilizations.AwaitsDelivery(civilization, ResourceTypeEnum.Tachyon)) Add(TachyonDelivery, there);
        else if (civilizations.AwaitsDelivery(civilization)) Add(Delivery, there);
        else if (civilizations.GetLevel(civilization)?.CivilizationBasicTasksSO.Count > civilization.CivilizationTaskBasicData.Count)
            Add(OpenWish, there);
    }

    private void AddPlanet(PlanetData planet, Vector3? place)
    {
        if (place is not { } there) return;
        if (planet.StructureType == StructureTypeEnum.PlanetSlot) Add(FreeOrbit, there);
        else if (civilizations.GetDataFromSave(planet.UID) is not null) return;
        else if (unmet.CanCome(planet)) Add(NewPeople, there);
        else Add(FreePlanet, there);
    }

    private void AddInSector()
    {
        foreach (var civilization in civilizations.GetDataFromSave()) AddDelivery(civilization, stars.GetDataFromSave(civilization.ParentUID)?.StarPosition);
        foreach (var region in regions.GetDataFromSave())
            if (region.StarburstRegionState == StarburstRegionStateEnum.Center) Add(FreeRegion, region.WorldPosition);
        foreach (var site in sites.FindUnfinished()) Add(sites.CanPay(site) ? StarSite : HungrySite, site.WorldPosition);
        foreach (var star in stars.GetDataFromSave()) AddCore(star);
        foreach (var hole in blackHoles.GetDataFromSave()) if (upgrades.HasEnoughStars(hole)) Add(BlackHole, hole.WorldPosition);
        foreach (var planet in planets.GetDataFromSave()) AddPlanet(planet, stars.GetDataFromSave(planet.ParentUID)?.StarPosition);
    }

    private void AddAround(StarData star)
    {
        AddCore(star);
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.ParentUID != star.StarUID) continue;
            var (before, place) = (_found.Count, planets.GetCurrentPlanetPosition(planet.UID) ?? planets.GetPlanetSlotPosition(planet.UID));
            if (civilizations.GetDataFromSave(planet.UID) is { } civilization) AddDelivery(civilization, place);
            AddPlanet(planet, place);
            for (var i = before; i < _found.Count; i++) _found[i] = _found[i] with { Radius = RadiusOf(planet) };
        }
    }

    private float RadiusOf(PlanetData planet) =>
        planets.GetPlanetSettings().GetValueOrDefault(planet.StructureType)?.PlanetElementData.ElementAtOrDefault(planet.Category)?.Radius ?? 0;
}
