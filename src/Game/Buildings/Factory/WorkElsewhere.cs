namespace Quenvell.Game;

/// <param name="Picture">What the work is about.</param>
/// <param name="Tell">Returns how long it takes.</param>
/// <param name="SecondsLeft">Infinite if the end isn't known.</param>
/// <param name="Go">Takes the player to the place of the work.</param>
public sealed record Work(Promise Picture, string Name, Func<string> Tell, double SecondsLeft, Action Go);

/// <summary>Finds the work that goes on somewhere in the world: that of machines, and new planets and stars.</summary>
public sealed class WorkElsewhere(
    Machines machines, PlanetManager planets, StarMediator stars, StarTimers timers, WayToPlace wayToPlace, WayToPlanet wayToPlanet)
{
    /// <summary>Returns the work in the order of time.</summary>
    public IEnumerable<Work> Find() => FindAll().OrderBy(static work => work.SecondsLeft);

    private IEnumerable<Work> FindAll()
    {
        foreach (var (machine, _) in machines.FindBusy()) yield return Describe(machine);
        foreach (var planet in planets.GetDataFromSave()) if (planet.CurrentPlanetState == PlanetStateEnum.Build) yield return Describe(planet);
        foreach (var star in stars.FindUnderWay()) if (star.CurrentStarState != StarStateEnum.StarCore) yield return Describe(star);
    }

    private Work Describe(BlueprintMachine machine)
    {
        var result = machine.FindPromises().First();
        return new(result, result.Name, machine.TellTime, result.SecondsLeft, () => wayToPlace.Take(machine.Structure));
    }

    private Work Describe(PlanetData planet) => new(
        new(PromiseKindEnum.Planet, "", "") { Planet = planet }, $"{planets.GetFullName(planet)}, {planets.GetTitle(planet)}",
        () => $"Ready in {TimeUtils.ToLength(planets.SecondsToBuild(planet))}", planets.SecondsToBuild(planet), () => wayToPlanet.Take(planet));

    private Work Describe(StarData star) => new(
        new(PromiseKindEnum.Star, "", "") { Star = star }, stars.GetStarName(star.NameIndex),
        () => Tell(star), timers.SecondsToEnd(star) ?? double.PositiveInfinity, () => wayToPlanet.Take(star));

    private string Tell(StarData star) => star.CurrentStarState switch
    {
        StarStateEnum.Build or StarStateEnum.Life when timers.SecondsToEnd(star) is { } seconds => $"Explodes in {TimeUtils.ToLength(seconds)}",
        StarStateEnum.Build => "Is being built",
        StarStateEnum.Life => "Burns",
        _ => "Explodes",
    };
}
