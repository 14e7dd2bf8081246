/*
 * Turns the saved regions, black holes, stars, planets and peoples into WayGoal entries with a
 * name, a sign, a place and a kind. AddInSector goes through the whole save and puts peoples and
 * planets at the place of their star, while AddAround takes one star and uses the places and sizes
 * of its planets. Both append to the caller's list without clearing it. Small helpers choose the
 * kind, and whatever ends up without a kind or a place is dropped.
 */
using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Lists all that there is for the player over a sector, or around one of its stars.</summary>
public sealed class SpaceGoalFinder(
    StarburstRegionMediator regions, BlackHoleMediator blackHoles, BlackHoleUpgrades upgrades, StarMediator stars, StarSites sites, PlanetMediator planets,
    CivilizationManager civilizations, TownStages stages, UnmetPeoples unmet)
{
    /// <summary>
    /// Neither None nor PaidDelivery has an entry, so looking either up would throw. Add turns None
    /// away before the lookup, and AddPeople makes up the name of a paid delivery by itself.
    /// </summary>
    private static readonly Dictionary<SpaceGoalEnum, (string Name, string Sign)> Signs = new()
    {
        [Delivery] = ("Delivery", "people"),
        [OpenWish] = ("Open wish", "people"),
        [NewPeople] = ("New people", "people"),
        [OneMoreTown] = ("One more town", "people"),
        [FreePlanet] = ("Free planet", "planet"),
        [FreeOrbit] = ("Free orbit", "planet"),
        [FreeRegion] = ("Free region", "galaxy"),
        [StarSite] = ("Star site", "star"),
        [HungrySite] = ("Hungry star site", "star"),
        [StarCore] = ("Star core", "star"),
        [RegionCore] = ("Core of a region", "star"),
        [BlackHole] = ("Black hole", "ring"),
    };

    /// <summary>What the core of an exploded star is to him.</summary>
    public SpaceGoalEnum KindOf(StarData core) => regions.GetDataFromSave(core.StarUID) is null ? StarCore : RegionCore;

    /// <param name="found">Gets them.</param>
    /// <param name="pay">What a people has to pay at least for a delivery that is worth more to the player than others.</param>
    public void AddInSector(List<WayGoal> found, WantedPay pay)
    {
        foreach (var civilization in civilizations.GetDataFromSave()) AddPeople(found, civilization, pay, PlaceOf(civilization.ParentUID));
        foreach (var region in regions.GetDataFromSave())
            if (region.StarburstRegionState == StarburstRegionStateEnum.Center) Add(found, FreeRegion, region.WorldPosition);
        // Read once, so that all sites are judged by the same multiplier.
        var multiplier = sites.CostMultiplier;
        foreach (var site in sites.FindUnfinished()) Add(found, sites.CanPay(site, multiplier) ? StarSite : HungrySite, site.WorldPosition);
        foreach (var star in stars.GetDataFromSave()) AddCore(found, star);
        foreach (var hole in blackHoles.GetDataFromSave()) if (upgrades.HasEnoughStars(hole)) Add(found, BlackHole, hole.WorldPosition);
        // An inhabited planet gets None here and is dropped, so the peoples added above don't come
        // up again as planets. Places are those of the stars: three free orbits around one star
        // give three goals at the same place.
        foreach (var planet in planets.GetDataFromSave()) Add(found, KindOf(planet), PlaceOf(planet.ParentUID));
    }

    /// <inheritdoc cref="AddInSector"/>
    public void AddAround(List<WayGoal> found, StarData star, WantedPay pay)
    {
        AddCore(found, star);
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.ParentUID != star.StarUID) continue;
            // The position of the slot stands in when the planet has no current one.
            var place = planets.GetCurrentPlanetPosition(planet.UID) ?? planets.GetPlanetSlotPosition(planet.UID);
            // A people shares the UID of its planet. One that wants nothing adds no goal, and its
            // planet isn't offered as free either.
            if (civilizations.GetDataFromSave(planet.UID) is { } civilization) AddPeople(found, civilization, pay, place, RadiusOf(planet));
            else Add(found, KindOf(planet), place, radius: RadiusOf(planet));
        }
    }

    /// <summary>
    /// Takes a null place so that callers can hand on a failed lookup unchecked; nothing is added
    /// then.
    /// </summary>
    internal static void Add(List<WayGoal> found, SpaceGoalEnum kind, Vector3? place, string whose = "", float radius = 0)
    {
        if (kind != None && place is { } there) found.Add(new WayGoal(Signs[kind].Name, Signs[kind].Sign, there, Radius: radius, Whose: whose, Kind: kind));
    }

    private void AddCore(List<WayGoal> found, StarData star)
    {
        // Stars in other states add nothing, so callers can pass them without a check.
        if (star.CurrentStarState == StarStateEnum.StarCore) Add(found, KindOf(star), star.StarPosition, stars.GetStarName(star.NameIndex));
    }

    private void AddPeople(List<WayGoal> found, CivilizationData civilization, WantedPay pay, Vector3? place, float radius = 0)
    {
        // The paid delivery is asked for first, so it wins where a people awaits an ordinary one
        // as well.
        var kind = civilizations.AwaitsDelivery(civilization, pay.Resource, pay.Least) ? PaidDelivery : KindOf(civilization);
        if (kind == None || place is not { } there) return;
        var (name, sign) = kind == PaidDelivery ? ($"Delivery for {ResourceTexts.NameOf(pay.Resource, 2)}", "people") : Signs[kind];
        found.Add(new WayGoal(name, sign, there, Radius: radius, Kind: kind)
        {
            Planet = planets.GetDataFromSave(civilization.UID),
            HasMetropolis = stages.HasMetropolis(civilization.CivilizationType),
        });
    }

    /// <summary>None once it has all that it wished for.</summary>
    private SpaceGoalEnum KindOf(CivilizationData civilization) =>
        civilizations.AwaitsDelivery(civilization) ? Delivery
        : civilizations.GetLevel(civilization)?.CivilizationBasicTasksSO.Count > civilization.CivilizationTaskBasicData.Count ? OpenWish
        : None;

    /// <summary>None where somebody lives.</summary>
    private SpaceGoalEnum KindOf(PlanetData planet) =>
        planet.StructureType == StructureTypeEnum.PlanetSlot ? FreeOrbit
        : civilizations.GetDataFromSave(planet.UID) is not null ? None
        : unmet.CanStrangersCome(planet) ? NewPeople
        : unmet.CanCome(planet) ? OneMoreTown
        : FreePlanet;

    /// <summary>
    /// Null if no star has that id, which leaves the goal out.
    /// </summary>
    private Vector3? PlaceOf(string star) => stars.GetDataFromSave(star)?.StarPosition;

    /// <summary>
    /// Gives 0 when the structure type has no settings or the category lies outside its list. With
    /// three elements, categories 0 to 2 find a radius and 3 gives 0.
    /// </summary>
    private float RadiusOf(PlanetData planet) =>
        planets.GetPlanetSettings().GetValueOrDefault(planet.StructureType)?.PlanetElementData.ElementAtOrDefault(planet.Category)?.Radius ?? 0;
}
