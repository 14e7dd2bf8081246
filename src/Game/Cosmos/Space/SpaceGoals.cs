using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Knows what waits for the player in the view of space that is shown, and by what he finds back when nothing does.</summary>
public sealed class SpaceGoals(
    SpaceGoalFinder finder, GalaxySectorController sector, SolarSystemController systems, BlackHoleMediator blackHoles, StarMediator stars, WayToSector wayOut,
    PlanetSources sources, SupernovaRemnants remnants, BlackHoleUpgrades growth, LayersModel layers)
{
    /// <summary>What brings elements, the quickest first. From the star sites on that takes a star's whole life.</summary>
    private static readonly SpaceGoalEnum[] Supplies = [PaidDelivery, StarCore, FreeOrbit, StarSite, RegionCore, FreeRegion, HungrySite];

    /// <summary>Planets come so far in some seconds.</summary>
    private const float Drift = 40;

    private readonly List<WayGoal> _found = [];

    /// <summary>The player sees the black holes, and the way down in the middle.</summary>
    public bool IsOverSector => sector.IsActive;

    private bool CanLeave => systems.ShownStar is not null && blackHoles.GetDataFromSave().Exists(hole => hole.ParentUID == sector.CurrentGalaxySector);

    /// <summary>
    /// Somewhere in the sector the player can let another star be born, or do something with what is left of one. Ends what an earlier question found.
    /// </summary>
    public bool IsStarWaiting
    {
        get
        {
            if (stars.GetDataFromSave().Count == 0) return false; // To the first one his quest leads.
            _found.Clear();
            finder.AddInSector(_found, WantedPay.Best);
            return _found.Exists(goal => goal.Kind is StarSite or FreeRegion or StarCore or RegionCore && !IsSpare(goal));
        }
    }

    /// <summary>More than a free orbit waits in the view that is shown. Ends what an earlier question found.</summary>
    public bool HasWork => FindWaiting().Exists(static goal => goal.Kind != FreeOrbit);

    /// <summary>
    /// Peoples whose wish the player can grant or who would come, places to open, to pay or to build on, what is to be gathered, and a black hole that can
    /// grow. Some orbit is always free, so orbits are left out while anything else waits. Good until the next question.
    /// </summary>
    public List<WayGoal> FindWaiting()
    {
        Find(WantedPay.Best, found => found.RemoveAll(goal => IsSpare(goal)));
        if (_found.Count > 0) return _found;
        FindAll(WantedPay.Best);
        _found.RemoveAll(static goal => goal.Kind != FreeOrbit);
        return _found;
    }

    /// <summary>
    /// What takes missions of the kind forward, or prepares that. Until there is such a thing, whatever else waits, but no orbits, which
    /// would keep the player from the sector. Who is among his peoples grants what he can there before he leaves for others. Good until the next question.
    /// </summary>
    public List<WayGoal> FindFor(MissionTypeEnum mission, bool isForMetropolis = false)
    {
        if (mission == MissionTypeEnum.CivilizationTask && systems.ShownStar is not null)
        {
            Find(WantedPay.Best, found => found.RemoveAll(goal => goal.Kind is not (PaidDelivery or Delivery) || IsUseless(goal)));
            if (_found.Count > 0) return _found;
        }

        return FindFirst(WantedFor(mission), WantedPay.Best, IsUseless);

        bool IsUseless(WayGoal goal) => isForMetropolis && goal.HasMetropolis;
    }

    /// <summary>The same for whoever is short of something: where he can gather a good part of it, and what brings more.</summary>
    public List<WayGoal> FindSupplies(ResourceTypeEnum resource, double missing)
    {
        if (resource == ResourceTypeEnum.Tachyon) return FindFirst([PaidDelivery], WantedPay.Best);
        var planet = sources.Find(resource, missing);
        FindFirst(Supplies, WantedPay.For(resource, missing), goal => !IsSupply(goal, resource, missing, planet));
        for (var i = 0; i < _found.Count; i++)
            if (_found[i].Kind == FreeOrbit) _found[i] = _found[i] with { Whose = planet?.PlanetTitle ?? "" };

        return _found;
    }

    /// <summary>Some of that is somewhere in the sector. Ends what an earlier question found.</summary>
    public bool HasSupplies(ResourceTypeEnum resource, double missing)
    {
        var planet = sources.Find(resource, missing);
        _found.Clear();
        finder.AddInSector(_found, WantedPay.For(resource, missing));
        return _found.Exists(goal => Supplies.Contains(goal.Kind) && IsSupply(goal, resource, missing, planet));
    }

    /// <summary>The next step for such missions, in whichever layer the player is. None if there is none. Ends what an earlier question found.</summary>
    public SpaceGoalEnum FindStep(MissionTypeEnum mission)
    {
        _found.Clear();
        finder.AddInSector(_found, WantedPay.Best);
        return Array.Find(WantedFor(mission), kind => _found.Exists(goal => goal.Kind == kind));
    }

    /// <summary>Nothing is left to gather around any core of that kind.</summary>
    public bool AreBare(SpaceGoalEnum cores) => stars.GetDataFromSave().TrueForAll(star =>
        star is not { CurrentStarState: StarStateEnum.StarCore, PersistentParticlesToCollect.Count: > 0 } || finder.KindOf(star) != cores);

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
            foreach (var hole in blackHoles.GetDataFromSave()) SpaceGoalFinder.Add(_found, BlackHole, hole.WorldPosition);
            foreach (var star in stars.GetDataFromSave()) AddStar(star);
        }

        return _found;
    }

    /// <summary>The same as it is now, if it still waits for the player where he is. Ends what an earlier question found.</summary>
    public WayGoal? FindAgain(WayGoal last)
    {
        if (IsSpare(last)) return null;
        FindAll(WantedPay.Best);
        return FindAgain(_found, last);
    }

    /// <summary>The same among others, though it may have moved a little since, or the player has come to its star.</summary>
    public static WayGoal? FindAgain(List<WayGoal> goals, WayGoal last)
    {
        foreach (var goal in goals)
            if (goal.Name == last.Name && (goal.Planet is null ? IsAt(goal, last.Place) : goal.Planet == last.Planet)) return goal;

        return null;
    }

    /// <summary>It was there some seconds ago.</summary>
    public static bool IsAt(in WayGoal goal, Vector3 place) => Vector3.Distance(goal.Place, place) < Drift;

    private List<WayGoal> FindFirst(SpaceGoalEnum[] kinds, WantedPay pay, Predicate<WayGoal>? isUseless = null)
    {
        // What takes it forward elsewhere goes before what only prepares it here.
        foreach (var kind in kinds)
        {
            Find(pay, found => found.RemoveAll(goal => goal.Kind != kind || isUseless?.Invoke(goal) is true));
            if (_found.Count > 0) return _found;
        }

        if (HasWork) return _found;
        if (sector.IsActive) return FindLandmarks();
        if (!CanLeave) return _found;
        _found.Clear();
        foreach (var hole in blackHoles.GetDataFromSave()) _found.Add(ToSector(hole.WorldPosition));
        return _found;
    }

    private static SpaceGoalEnum[] WantedFor(MissionTypeEnum mission) => mission switch
    {
        MissionTypeEnum.CivilizationTask => [PaidDelivery, Delivery, OpenWish, NewPeople, OneMoreTown, FreePlanet],
        MissionTypeEnum.CreateCivilization => [NewPeople, OneMoreTown, FreePlanet, FreeOrbit],
        MissionTypeEnum.OwnPlanets => [FreeOrbit, StarCore, StarSite, RegionCore, FreeRegion, HungrySite],
        MissionTypeEnum.BlackHoleUpgrade or MissionTypeEnum.CreateStarburstRegion => [BlackHole, RegionCore, StarCore, StarSite, FreeRegion, HungrySite],
        MissionTypeEnum.CollectStarCore or MissionTypeEnum.BuildSupernovaRemnants or MissionTypeEnum.StructureOwning =>
            [StarCore, StarSite, RegionCore, FreeRegion, HungrySite],
        _ => [StarSite, FreeRegion, HungrySite],
    };

    /// <summary>It is always there, or nothing can be done with it yet.</summary>
    private bool IsSpare(WayGoal goal) => goal.Kind switch
    {
        FreePlanet or OpenWish or FreeOrbit or HungrySite or OneMoreTown => true,
        StarCore or RegionCore => stars.GetDataFromSave().Find(star => star.StarPosition == goal.Place) is { } core && !remnants.CanTend(core),
        BlackHole => blackHoles.GetDataFromSave().Find(hole => hole.WorldPosition == goal.Place) is { } hole && !growth.CanGrow(hole),
        _ => false,
    };

    /// <summary>If a solar system has none of what is left after <paramref name="narrow"/>, but its sector has, the way leads out.</summary>
    private void Find(WantedPay pay, Action<List<WayGoal>> narrow)
    {
        FindAll(pay);
        narrow(_found);
        if (_found.Count > 0 || !CanLeave) return;
        finder.AddInSector(_found, pay);
        _found.RemoveAll(goal => goal.Place == systems.ShownStar?.StarPosition);
        narrow(_found);
        for (var i = 0; i < _found.Count; i++) _found[i] = ToSector(_found[i].Place);
    }

    private void FindAll(WantedPay pay)
    {
        _found.Clear();
        if (systems.ShownStar is { } star) finder.AddAround(_found, star, pay);
        else if (sector.IsActive) finder.AddInSector(_found, pay);
    }

    private bool IsSupply(in WayGoal goal, ResourceTypeEnum resource, double missing, PlanetSO? planet) => goal.Kind switch
    {
        StarCore => CountAround(goal.Place, resource) > WantedPay.WorthTheWay * missing,
        FreeOrbit => planet is not null,
        PaidDelivery => true,
        _ => !sources.IsComing(resource, missing),
    };

    /// <summary>What still lies around the core of an exploded star.</summary>
    private int CountAround(Vector3 place, ResourceTypeEnum resource) =>
        stars.GetDataFromSave().Find(star => star.StarPosition == place)?.PersistentParticlesToCollect
            .Where(left => layers.ResourceTypeByParticleTypeLookup.GetValueOrDefault(left.Key) == resource).Sum(static left => left.Value) ?? 0;

    private WayGoal ToSector(Vector3 place) => new("To the sector", "galaxy", place, wayOut.Take, IsShown: false);

    private void AddStar(StarData star) => _found.Add(new WayGoal(stars.GetStarName(star.NameIndex), "star", star.StarPosition));
}
