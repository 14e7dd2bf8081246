namespace Quenvell.Game;

/// <summary>Knows the peoples that live nowhere because no planet suits them yet, and what would.</summary>
public sealed class HomelessPeoples(
    CivilizationMediator civilizations, CivilizationConditions conditions, UnmetPeoples unmet, PlanetMediator planets)
{
    /// <summary>Whom each type of planet would bring, if it were built on a free place. Each people names one; before the first has come, none does.</summary>
    public Dictionary<StructureTypeEnum, CivilizationSO> FindHomes(PlanetData place)
    {
        var homes = new Dictionary<StructureTypeEnum, CivilizationSO>();
        var settled = civilizations.GetDataFromSave();
        if (settled.Count == 0) return homes;
        foreach (var (people, kind) in civilizations.GetCivilizationSettings())
        {
            if (!conditions.IsLevelMet(kind) || settled.Exists(one => one.CivilizationType == people)
                || planets.GetDataFromSave().Exists(planet => unmet.WouldLiveOn(kind, planet)))
            {
                continue;
            }

            var home = FindHomes(kind, place.ParentUID, place.Orbit).FirstOrDefault(type => !homes.ContainsKey(type.Key));
            if (home.Value is not null) homes[home.Key] = kind;
        }

        return homes;
    }

    /// <summary>The planet that would bring a people, if it were built on a free place. Null if none would.</summary>
    public PlanetSO? FindHome(CivilizationSO kind, PlanetData place) => FindHomes(kind, place.ParentUID, place.Orbit).FirstOrDefault().Value;

    /// <summary>Some planet would bring a people, on this place or on one that opens after it.</summary>
    public bool HasRoom(CivilizationSO kind, PlanetData place)
    {
        var last = Math.Max(place.Orbit, kind.MaxLengthFromSupernovaRemnant - 1);
        return Enumerable.Range(place.Orbit, last - place.Orbit + 1).Any(orbit => FindHomes(kind, place.ParentUID, orbit).Any());
    }

    private IEnumerable<KeyValuePair<StructureTypeEnum, PlanetSO>> FindHomes(CivilizationSO kind, string star, int orbit) =>
        planets.GetPlanetSettings().Where(type => Enumerable.Range(0, type.Value.PlanetElementData.Count).Any(category =>
            conditions.IsPlanetMet(kind, new PlanetData
            {
                ParentUID = star, Orbit = orbit, StructureType = type.Key, PlanetGroupType = type.Value.PlanetGroupType, Category = category,
            })));
}
