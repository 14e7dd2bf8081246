namespace Quenvell.Game;

/// <summary>
/// Chooses the planet where a people would settle next. Everything that leads the player to a planet for settlers uses this choice, so that no planet is given
/// to a people that could live elsewhere while others have no choice.
/// </summary>
public sealed class FutureHomes(CivilizationMediator civilizations, CivilizationConditions conditions, PlanetMediator planets)
{
    /// <summary>Whether the people could settle on the planet, which is finished and free.</summary>
    public bool Suits(CivilizationSO kind, PlanetData planet) => conditions.AreMet(kind, planet) && IsFree(planet);

    /// <summary>
    /// Returns the planet that the new peoples can spare most easily. If one of them likes it, that people has more planets to choose from than those who like
    /// the other planets. Null if no planet suits the people.
    /// </summary>
    public PlanetData? Find(CivilizationSO kind) => FindAll([kind]).FirstOrDefault();

    /// <summary>Returns the same for several peoples, without those that no planet suits. This is faster than to ask for each of them.</summary>
    public List<PlanetData> FindAll(IEnumerable<CivilizationSO> kinds)
    {
        var found = new List<PlanetData>();
        List<(CivilizationSO Kind, int Planets)>? choices = null;
        foreach (var kind in kinds)
        {
            PlanetData? home = null;
            foreach (var planet in planets.GetDataFromSave())
            {
                if (!Suits(kind, planet)) continue;
                if (home is not null) choices ??= CountChoices();
                if (home is null || FewestChoices(planet, kind, choices!) > FewestChoices(home, kind, choices!)) home = planet;
            }

            if (home is not null) found.Add(home);
        }

        return found;
    }

    /// <summary>Returns how many planets each new people could choose from.</summary>
    private List<(CivilizationSO Kind, int Planets)> CountChoices()
    {
        var choices = new List<(CivilizationSO Kind, int Planets)>();
        foreach (var (people, kind) in civilizations.GetCivilizationSettings())
        {
            if (civilizations.HasTown(people)) continue;
            var liked = 0;
            foreach (var planet in planets.GetDataFromSave()) if (conditions.IsPlanetMet(kind, planet) && IsFree(planet)) liked++;
            choices.Add((kind, liked));
        }

        return choices;
    }

    /// <summary>Returns the number of choices of that people which could spare this free planet least.</summary>
    private int FewestChoices(PlanetData planet, CivilizationSO settlers, List<(CivilizationSO Kind, int Planets)> choices)
    {
        var fewest = int.MaxValue;
        foreach (var (kind, liked) in choices)
            if (kind != settlers && liked < fewest && conditions.IsPlanetMet(kind, planet)) fewest = liked;

        return fewest;
    }

    private bool IsFree(PlanetData planet) =>
        planet.CurrentPlanetState == PlanetStateEnum.Production && civilizations.GetDataFromSave(planet.UID) is null;
}
