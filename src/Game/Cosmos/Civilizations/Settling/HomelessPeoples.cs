namespace Quenvell.Game;

/// <summary>Finds homes for peoples that haven't settled because no planet suits them yet.</summary>
public sealed class HomelessPeoples(
    CivilizationMediator civilizations, CivilizationConditions conditions, UnmetPeoples unmet, PlanetMediator planets)
{
    /// <summary>Whether nobody has a planet of those who could settle.</summary>
    public bool AreAllHomeless => !unmet.FindStrangers().Any(kind => conditions.IsLevelMet(kind) && HasPlanet(kind));

    /// <summary>
    /// Returns which people each type of planet would attract on this free orbit. Each people appears once, and those with the fewest other types choose first.
    /// Empty until the first people has settled.
    /// </summary>
    public Dictionary<StructureTypeEnum, CivilizationSO> FindHomes(PlanetData place)
    {
        var homes = new Dictionary<StructureTypeEnum, CivilizationSO>();
        if (civilizations.GetDataFromSave().Count == 0) return homes;
        foreach (var (kind, types) in FindChoices(place))
            if (!HasPlanet(kind) && types.Find(type => !homes.ContainsKey(type)) is not StructureTypeEnum.None and var home) homes[home] = kind;

        return homes;
    }

    /// <summary>
    /// Returns which people without a town would live on each type of planet on this free orbit, even if another planet suits it, too. Of several, one without
    /// such a planet is returned, then the one with the fewest other types. Peoples that would live on any type aren't.
    /// </summary>
    public Dictionary<StructureTypeEnum, CivilizationSO> FindGuests(PlanetData place)
    {
        var guests = new Dictionary<StructureTypeEnum, CivilizationSO>();
        var picky = FindChoices(place).Where(choice => choice.Types.Count < planets.GetPlanetSettings().Count);
        foreach (var (kind, types) in picky.OrderBy(choice => HasPlanet(choice.Kind))) foreach (var type in types) guests.TryAdd(type, kind);

        return guests;
    }

    /// <summary>Whether the people could live on a planet that is free or under way. The player's level doesn't count.</summary>
    public bool HasPlanet(CivilizationSO kind) => planets.GetDataFromSave().Exists(planet => !planet.IsSlot && IsOpenTo(kind, planet));

    /// <summary>Whether the people could live on a planet that is free or under way, or on a free orbit. The player's level doesn't count.</summary>
    public bool HasPlace(CivilizationSO kind) =>
        planets.GetDataFromSave().Exists(place => place.IsSlot ? HasRoom(kind, place) : IsOpenTo(kind, place));

    /// <summary>Returns a type of planet that would attract the people on this free orbit, or null.</summary>
    public PlanetSO? FindHome(CivilizationSO kind, PlanetData place) => FindHomes(kind, place.ParentUID, place.Orbit).FirstOrDefault().Value;

    /// <summary>Whether some planet would attract the people, on this free orbit or on one that opens after it.</summary>
    public bool HasRoom(CivilizationSO kind, PlanetData place)
    {
        // Counting up would never end at the highest number, which a damaged save may contain.
        for (var orbit = kind.MaxLengthFromSupernovaRemnant - 1; orbit > place.Orbit; orbit--) if (FindHomes(kind, place.ParentUID, orbit).Any()) return true;
        return FindHomes(kind, place.ParentUID, place.Orbit).Any();
    }

    /// <summary>Whether the people would live on a planet of this type and size on this free orbit.</summary>
    public bool WouldLiveOn(CivilizationSO kind, PlanetData place, StructureTypeEnum type, int size) =>
        conditions.IsPlanetMet(kind, new PlanetData
        {
            StructureType = type,
            PlanetGroupType = planets.GetPlanetSettings()[type].PlanetGroupType,
            Category = size,
            ParentUID = place.ParentUID,
            Orbit = place.Orbit,
        });

    private bool IsOpenTo(CivilizationSO kind, PlanetData planet) =>
        conditions.IsPlanetMet(kind, planet) && civilizations.GetDataFromSave(planet.UID) is null;

    /// <summary>Returns the types of planets for each people without a town that has heard of the player, beginning with the fewest.</summary>
    private IEnumerable<(CivilizationSO Kind, List<StructureTypeEnum> Types)> FindChoices(PlanetData place) =>
        unmet.FindStrangers().Where(conditions.IsLevelMet)
            .Select(kind => (Kind: kind, Types: FindHomes(kind, place.ParentUID, place.Orbit).Select(static type => type.Key).ToList()))
            .OrderBy(static choice => choice.Types.Count);

    private IEnumerable<KeyValuePair<StructureTypeEnum, PlanetSO>> FindHomes(CivilizationSO kind, string star, int orbit)
    {
        var planet = new PlanetData { ParentUID = star, Orbit = orbit };
        foreach (var type in planets.GetPlanetSettings())
        {
            (planet.StructureType, planet.PlanetGroupType, planet.Category) = (type.Key, type.Value.PlanetGroupType, 0);
            while (planet.Category < type.Value.PlanetElementData.Count && !conditions.IsPlanetMet(kind, planet)) planet.Category++;
            if (planet.Category < type.Value.PlanetElementData.Count) yield return type;
        }
    }
}
