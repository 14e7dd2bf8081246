namespace Quenvell.Game;

/// <summary>Announces the people that would settle next, and when the player can pay what they ask for.</summary>
public sealed class Newcomers(UnmetPeoples unmet, CivilizationsSO peoples, PlanetManager planets) : IPromises
{
    public IEnumerable<Promise> FindPromises() => unmet.WantedBy.Length > 0 && unmet.FindNext() is { } next ? [Announce(next)] : [];

    private Promise Announce(Arrival next) => new(
        PromiseKindEnum.People, next.Kind.Name, $"They would settle on {planets.GetFullName(next.Home)}", next.SecondsLeft)
    {
        Planet = next.Home, People = peoples.Civilizations.First(people => people.Value == next.Kind).Key,
    };
}
