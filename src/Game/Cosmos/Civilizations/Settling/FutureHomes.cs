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
    public PlanetData? Find(CivilizationSO kind)
    {
        var free = planets.GetDataFromSave().FindAll(IsFree);
        var homes = free.FindAll(planet => conditions.AreMet(kind, planet));
        if (homes.Count <= 1) return homes.FirstOrDefault();
        var choices = civilizations.GetCivilizationSettings().Where(other => other.Value != kind && !civilizations.HasTown(other.Key))
            .Select(other => free.FindAll(planet => conditions.IsPlanetMet(other.Value, planet))).ToList();
        return homes.MaxBy(planet => choices.Where(choice => choice.Contains(planet)).Min(static choice => (int?)choice.Count) ?? int.MaxValue);
    }

    private bool IsFree(PlanetData planet) =>
        planet.CurrentPlanetState == PlanetStateEnum.Production && civilizations.GetDataFromSave(planet.UID) is null;
}
