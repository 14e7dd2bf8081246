namespace Quenvell.Game;

/// <summary>Finds the solar system with the player's greatest town.</summary>
public sealed class HomeSystem(StarMediator stars, PlanetManager planets, PlanetOrbits orbits, CivilizationManager civilizations, TownStages stages)
{
    /// <summary>Text such as "City of the Silicon Biofilms, on Cethirob" for the first planet of the system, or an empty text if nobody lives there.</summary>
    public string TellTown() =>
        Find()?.Planets[0].Planet is { } planet && civilizations.GetDataFromSave(planet.UID) is { } people
            ? $"{stages.StageOf(people).Name} of the {civilizations.NameOf(people)}, on {planets.GetFullName(planet)}"
            : "";

    /// <summary>
    /// Returns the star and its planets, the one with the greatest town first. Among equals the system with the most peoples and the oldest town win. Null if
    /// no star has a planet.
    /// </summary>
    public (StarData Star, IReadOnlyList<PlanetComponentData> Planets)? Find()
    {
        var towns = civilizations.GetDataFromSave().OrderByDescending(town => stages.StageOf(town).Deliveries).ToList();
        return stars.GetDataFromSave()
            .Select(star => (star, planets: orbits.FindAround(star.StarUID).Where(static planet => !planet.IsSlot).OrderBy(Rank).ToList()))
            .Where(static system => system.planets.Count > 0)
            .OrderByDescending(system => FindTown(system.planets[0]) is { } town ? stages.StageOf(town).Deliveries : -1)
            .ThenByDescending(system => system.planets.Count(planet => FindTown(planet) is not null))
            .ThenByDescending(static system => system.planets.Count)
            .Select(static system => ((StarData, IReadOnlyList<PlanetComponentData>)?)system)
            .FirstOrDefault();

        CivilizationData? FindTown(PlanetComponentData planet) => towns.Find(town => town.UID == planet.Planet.UID);

        int Rank(PlanetComponentData planet) => FindTown(planet) is { } town ? towns.IndexOf(town) : towns.Count;
    }
}
