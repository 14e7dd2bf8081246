/*
 * Turns the saved state of space into goals that tell the player what they can do and where. One
 * search covers the whole sector, the other only the core and planets of a single star. Both pick
 * a kind for each thing, where None means that it gives no goal, then build the goal from the
 * shared table of names and signs and add details. Both are lazy: they read the data while the
 * caller enumerates, so enumerating a result twice searches twice.
 */
using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Finds everything that the player can do in a sector, or around one of its stars.</summary>
public sealed class SpaceGoalFinder(
    StarburstRegionMediator regions, BlackHoleMediator blackHoles, BlackHoleUpgrades growth, StarMediator stars, StarSites sites, PlanetMediator planets,
    CivilizationManager civilizations, TownWishes wishes, GoodTrades trades, UnmetPeoples unmet)
{
    /// <summary>
    /// Needs an entry for each kind that a goal can have, since GoalAt throws for a missing key.
    /// Both kinds of core share a name, and SpaceGoals.FindAgain recognizes goals without a town by
    /// name and place or planet, so a renamed entry changes what it matches.
    /// </summary>
    private static readonly Dictionary<SpaceGoalEnum, (string Name, string Sign)> Signs = new()
    {
        [Delivery] = ("Grant a wish", "people"),
        [PaidDelivery] = ("Grant a wish", "people"),
        [OpenWish] = ("Open wish", "people"),
        [NewPeople] = ("New people", "people"),
        [OneMoreTown] = ("One more town", "people"),
        [FreePlanet] = ("Free planet", "planet"),
        [FreeOrbit] = ("Free orbit", "planet"),
        [FreeRegion] = ("Free region", "galaxy"),
        [StarSite] = ("Star site", "star"),
        [HungrySite] = ("Hungry star site", "star"),
        [StarCore] = ("Star core", "star"),
        [RegionCore] = ("Star core", "star"),
        [BlackHole] = ("Black hole", "ring"),
    };

    /// <summary>Returns what the player can do with the core of an exploded star.</summary>
    public SpaceGoalEnum KindOf(StarData core) => regions.GetDataFromSave(core.StarUID) is null ? StarCore : RegionCore;

    /// <summary>Whether nothing is left to gather around all cores of this kind.</summary>
    public bool AreBare(SpaceGoalEnum cores) => stars.GetDataFromSave().TrueForAll(star =>
        star is not { CurrentStarState: StarStateEnum.StarCore, PersistentParticlesToCollect.Count: > 0 } || KindOf(star) != cores);

    /// <param name="pay">The reward that makes a delivery worth more to the player than others.</param>
    public IEnumerable<WayGoal> FindInSector(WantedPay pay)
    {
        // Seen from the sector, a town lies at the position of its star. A people whose star isn't
        // found is skipped, and so is one without an open wish.
        foreach (var people in civilizations.GetDataFromSave())
            if (PlaceOf(people.ParentUID) is { } place && KindOf(people, pay) is not None and var kind) yield return GoalOf(people, kind, pay, place);
        foreach (var region in regions.GetDataFromSave())
            if (region.StarburstRegionState == StarburstRegionStateEnum.Center) yield return GoalAt(region.WorldPosition, FreeRegion);
        // Read once, so that all sites are judged by the same price. With one open site there is
        // no choice; with two, each goal is marked as one.
        var (multiplier, isChoice) = (sites.CostMultiplier, sites.CountOpen() > 1);
        foreach (var site in sites.FindUnfinished())
        {
            // An unfinished site gives a goal either way: the price only decides between the two
            // kinds.
            var goal = GoalAt(site.WorldPosition, sites.CanPay(site, multiplier) ? StarSite : HungrySite);
            yield return goal with { Site = site, IsChoice = isChoice };
        }

        foreach (var star in stars.GetDataFromSave())
            if (star.CurrentStarState == StarStateEnum.StarCore) yield return CoreOf(star);
        foreach (var hole in blackHoles.GetDataFromSave())
        {
            if (growth.HasEnoughStars(hole)) yield return GoalAt(hole.WorldPosition, BlackHole) with { Name = stars.GetNameOf(hole), Task = "upgrade it" };
        }

        // Looked up once for all planets. Inhabited planets get None below, so a town isn't
        // returned a second time after the loop over peoples.
        var homes = unmet.FindOpenHomes();
        foreach (var planet in planets.GetDataFromSave())
        {
            if (PlaceOf(planet.ParentUID) is { } place && KindOf(planet, homes) is not None and var kind)
                yield return GoalAt(place, kind) with { Planet = planet };
        }
    }

    /// <inheritdoc cref="FindInSector"/>
    public IEnumerable<WayGoal> FindAround(StarData star, WantedPay pay)
    {
        if (star.CurrentStarState == StarStateEnum.StarCore) yield return CoreOf(star);
        var homes = unmet.FindOpenHomes();
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.ParentUID != star.StarUID) continue;
            // Around a star, goals lie at the planet itself and not at the star, so a planet
            // without a place has to be left out.
            if (planets.FindPlace(planet.UID) is not { } place) continue;
            // A people is stored under the UID of its planet, so this finds who lives there, or
            // null for an empty planet or slot.
            var people = civilizations.GetDataFromSave(planet.UID);
            var kind = people is null ? KindOf(planet, homes) : KindOf(people, pay);
            if (kind == None) continue;
            var goal = people is null ? GoalAt(place, kind) : GoalOf(people, kind, pay, place);
            // The fallback covers planets without a category, so that the goal still gets a
            // radius.
            yield return goal with { Planet = planet, Radius = planets.GetCategory(planet)?.Radius ?? PlanetsView.SlotRadius };
        }
    }

    /// <summary>
    /// Sets only name, sign, place and kind. Callers add the rest to a copy, as Landmarks does for
    /// its sites and black holes.
    /// </summary>
    internal static WayGoal GoalAt(Vector3 place, SpaceGoalEnum kind) => new(Signs[kind].Name, Signs[kind].Sign, place, Kind: kind);

    /// <summary>
    /// Task stays empty for a core outside a region, and callers such as SpaceGoals.FindReadyCore
    /// replace it with their own.
    /// </summary>
    internal WayGoal CoreOf(StarData star)
    {
        var kind = KindOf(star);
        return GoalAt(star.StarPosition, kind) with
        {
            Whose = stars.GetStarName(star.NameIndex),
            Task = kind == RegionCore ? "make a black hole" : "",
            Star = star,
        };
    }

    private WayGoal GoalOf(CivilizationData people, SpaceGoalEnum kind, WantedPay pay, Vector3 place)
    {
        // The town identifies this goal when it is searched for again, so its name may change
        // below without losing it.
        var goal = GoalAt(place, kind) with { Whose = civilizations.NameOf(people), Planet = planets.GetDataFromSave(people.UID), Town = people };
        return kind == PaidDelivery && pay.IsSought ? goal with { Name = $"Earn {ResourceTexts.NameOf(pay.Resource, 2)}" } : goal;
    }

    /// <summary>Returns None if all wishes are granted.</summary>
    private SpaceGoalEnum KindOf(CivilizationData people, WantedPay pay) =>
        wishes.CanGrant(people, pay.Resource, pay.Least) ? PaidDelivery
        : trades.IsCallFrom(people) ? Delivery
        : wishes.HasOpen(people) ? OpenWish
        : None;

    /// <summary>Returns None if somebody already lives there.</summary>
    private SpaceGoalEnum KindOf(PlanetData planet, in (List<PlanetData> OfStrangers, List<PlanetData> OfKnown) homes) =>
        planet.IsSlot ? FreeOrbit
        : civilizations.GetDataFromSave(planet.UID) is not null ? None
        : homes.OfStrangers.Contains(planet) ? NewPeople
        : homes.OfKnown.Contains(planet) ? OneMoreTown
        : FreePlanet;

    /// <summary>
    /// Null if no star has this UID; the sector search then drops the goal.
    /// </summary>
    private Vector3? PlaceOf(string star) => stars.GetDataFromSave(star)?.StarPosition;
}
