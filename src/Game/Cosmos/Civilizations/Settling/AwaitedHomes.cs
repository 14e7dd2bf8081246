namespace Quenvell.Game;

/// <summary>Knows which new peoples still need a planet, so that the player doesn't expect them too soon.</summary>
public sealed class AwaitedHomes(
    UnmetPeoples unmet, CivilizationConditions conditions, PlanetManager planets, ResourcesMediator wallet, TimeProvider clock)
{
    /// <summary>Whether the player has all that the people asks for, so that it comes as soon as a planet is finished.</summary>
    public bool IsLastNeed(CivilizationSO kind) => wallet.CheckIfPlayerHasRequiredResources(UnmetPeoples.PriceOf(kind))
        && unmet.FindHome(kind) is null && unmet.FindFormingHome(kind) is not null;

    /// <summary>
    /// Names the planet that the people needs, as in "a water planet" or "your Basalt Ridge (today at 13:59)". Empty if it has one, or if the player's level is
    /// still too low for it.
    /// </summary>
    public string Tell(CivilizationSO kind)
    {
        if (!conditions.IsLevelMet(kind) || unmet.FindHome(kind) is not null) return "";
        return unmet.FindFormingHome(kind) is { } forming
            ? $"your {planets.GetTitle(forming)} ({clock.TellMoment(planets.SecondsToBuild(forming))})"
            : conditions.TellPlanet(kind);
    }

    /// <summary>Says the same in a few words that follow the name of the people, as in " to a water planet" or " today at 13:59".</summary>
    public string TellInShort(CivilizationSO kind) => Tell(kind) is not { Length: > 0 } planet ? ""
        : unmet.FindFormingHome(kind) is { } forming ? $" {clock.TellMoment(planets.SecondsToBuild(forming))}"
        : $" to {planet}";
}
