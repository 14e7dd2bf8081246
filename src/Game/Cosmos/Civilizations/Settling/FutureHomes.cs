namespace Quenvell.Game;

/// <summary>
/// Chooses the planet where a people would settle next. Everything that leads the player to a planet for settlers uses this choice, so that no planet is given
/// to a people that could live elsewhere while others have no choice.
/// </summary>
public sealed class FutureHomes(CivilizationMediator civilizations, CivilizationConditions conditions, PlanetMediator planets)
{
    /// <summary>Whether the people could settle on the planet, which is finished and free.</summary>
    public bool Suits(CivilizationSO kind, PlanetData planet) => IsFree(planet) && conditions.AreMet(kind, planet);

    /// <summary>
    /// Returns the planet that the new peoples can spare most easily. If one of them likes it, that people has more planets to choose from than those who like
    /// the other planets. Null if no planet suits the people.
    /// </summary>
    public PlanetData? Find(CivilizationSO kind) => FindAll([kind]).FirstOrDefault();

    /// <summary>Returns the same for several peoples, without those that no planet suits. This is faster than to ask for each of them.</summary>
    public List<PlanetData> FindAll(IEnumerable<CivilizationSO> kinds)
    {
        var found = new List<PlanetData>();
        List<PlanetData>? free = null;
        List<(CivilizationSO Kind, List<PlanetData> Planets)>? choices = null;
        foreach (var kind in kinds)
        {
            free ??= planets.GetDataFromSave().FindAll(IsFree);
            var homes = free.FindAll(planet => conditions.AreMet(kind, planet));
            if (homes.Count > 1) choices ??= FindChoices(free);
            if (homes.MaxBy(planet => FewestChoices(planet, kind, choices)) is { } home) found.Add(home);
        }

        return found;
    }

    /// <summary>Returns the planets that each new people could choose from.</summary>
    private List<(CivilizationSO Kind, List<PlanetData> Planets)> FindChoices(List<PlanetData> free) =>
    [
        .. civilizations.GetCivilizationSettings().Where(people => !civilizations.HasTown(people.Key))
            .Select(people => (people.Value, free.FindAll(planet => conditions.IsPlanetMet(people.Value, planet)))),
    ];

    private static int FewestChoices(PlanetData planet, CivilizationSO settlers, List<(CivilizationSO Kind, List<PlanetData> Planets)>? choices)
    {
        var fewest = int.MaxValue;
        foreach (var (kind, liked) in choices ?? [])
            if (kind != settlers && liked.Count < fewest && liked.Contains(planet)) fewest = liked.Count;

        return fewest;
    }

    private bool IsFree(PlanetData planet) =>
        planet.CurrentPlanetState == PlanetStateEnum.Production && civilizations.GetDataFromSave(planet.UID) is null;
}
