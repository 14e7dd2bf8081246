namespace Quenvell.Game;

/// <summary>Knows the solar system that is home to most of the player's peoples.</summary>
public sealed class HomeSystem(StarMediator stars, PlanetManager planets, CivilizationManager civilizations, TownStages stages)
{
    /// <summary>Such as "City of the Silicon Biofilms, on Cethirob", for the planet that comes first. Nothing if nobody lives there.</summary>
    public string TellTown() =>
        Find()?.Planets[0].Planet is { } planet && civilizations.GetDataFromSave(planet.UID) is { } people
            ? $"{stages.StageOf(people).Name} of the {civilizations.NameOf(people)}, on {planets.GetFullName(planet)}"
            : "";

    /// <summary>Its star, and its planets, the one first that has been lived on the longest. Null while nothing circles a star.</summary>
    public (StarData Star, IReadOnlyList<PlanetComponentData> Planets)? Find()
    {
        var peoples = civilizations.GetDataFromSave();
        return stars.GetDataFromSave()
            .Select(star => (star, planets: planets.FindAround(star.StarUID).Where(static planet => !planet.IsSlot).OrderBy(Arrival).ToList()))
            .Where(static system => system.planets.Count > 0)
            .OrderByDescending(system => system.planets.Count(planet => Arrival(planet) < peoples.Count))
            .ThenByDescending(static system => system.planets.Count)
            .Select(static system => ((StarData, IReadOnlyList<PlanetComponentData>)?)system)
            .FirstOrDefault();

        // How many peoples were there before the one of this planet.
        int Arrival(PlanetComponentData planet) => peoples.FindIndex(people => people.UID == planet.Planet.UID) is var place and >= 0 ? place : peoples.Count;
    }
}
