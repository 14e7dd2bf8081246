namespace Quenvell.Game;

/// <summary>
/// Announces the people that would settle next and when the player can pay what they ask for. Also announces new planets, first those where a people would
/// settle now.
/// </summary>
public sealed class Newcomers(UnmetPeoples unmet, CivilizationsSO peoples, CivilizationMediator towns, PlanetManager planets, PlanetNews news) : IPromises
{
    public IEnumerable<Promise> FindPromises()
    {
        var next = unmet.WantedBy.Length > 0 ? unmet.FindNext() : null;
        if (next is not null) yield return Announce(next);
        var settled = next is { SecondsLeft: <= 0 } ? next.Home : null; // Announced with the people.
        var unseen = planets.GetDataFromSave().FindAll(planet => planet.IsUnseen && planet != settled);
        if (unseen.Count == 0) yield break;
        var (ofStrangers, ofKnown) = unmet.FindOpenHomes();
        foreach (var planet in unseen.OrderByDescending(ofStrangers.Contains).ThenByDescending(ofKnown.Contains))
            yield return news.Announce(planet) with { IsHome = ofStrangers.Contains(planet) || ofKnown.Contains(planet) };
    }

    private Promise Announce(Arrival next)
    {
        var (plan, home) = (towns.FindPlan(next.Kind), planets.GetFullName(next.Home));
        var gain = plan.Length > 0 ? $"They want to {plan} on {home}" : $"They would settle on {home}";
        return new Promise(PromiseKindEnum.People, next.Kind.Name, gain, next.SecondsLeft)
        {
            Planet = next.Home, People = peoples.Civilizations.First(people => people.Value == next.Kind).Key,
        };
    }
}
