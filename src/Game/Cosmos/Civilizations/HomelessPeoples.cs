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
            if (settled.Exists(one => one.CivilizationType == people) || planets.GetDataFromSave().Exists(planet => unmet.WouldLiveOn(kind, planet))) continue;
            var home = planets.GetPlanetSettings().FirstOrDefault(type => !homes.ContainsKey(type.Key) && IsHome(kind, place, type.Key, type.Value));
            if (home.Value is not null) homes[home.Key] = kind;
        }

        return homes;
    }

    private bool IsHome(CivilizationSO kind, PlanetData place, StructureTypeEnum type, PlanetSO planet) =>
        Enumerable.Range(0, planet.PlanetElementData.Count).Any(category => conditions.AreMet(kind, new PlanetData
        {
            ParentUID = place.ParentUID, Orbit = place.Orbit, StructureType = type, PlanetGroupType = planet.PlanetGroupType, Category = category,
        }));
}
