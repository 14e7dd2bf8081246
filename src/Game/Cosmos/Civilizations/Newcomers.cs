/*
 * Picks, among strangers with a suitable planet, the one whose first level is affordable soonest,
 * and promises only that one.
 */
namespace Quenvell.Game;

/// <summary>Announces who would settle next, as soon as what they ask for has come in.</summary>
public sealed class Newcomers(UnmetPeoples unmet, CivilizationsSO peoples, PlanetManager planets, PriceOutlook outlook) : IPromises
{
    public IEnumerable<Promise> FindPromises()
    {
        // With WantedBy empty, no planet is searched.
        if (unmet.WantedBy.Length == 0) return [];
        var guests =
            from kind in unmet.FindStrangers()
            let home = planets.GetDataFromSave().Find(planet => unmet.WouldLiveOn(kind, planet))
            where home is not null
            select Announce(kind, home);
        // The sort is stable, so equal waits keep the order of FindStrangers.
        return guests.OrderBy(static guest => guest.SecondsLeft).Take(1);
    }

    private Promise Announce(CivilizationSO kind, PlanetData home)
    {
        // Level 0 holds the price of settling, so each people needs at least one level.
        var secondsLeft = outlook.SecondsToOwn(kind.CivilizationElementDataArray[0].ResourcesUpgrade);
        return new Promise(PromiseKindEnum.People, kind.Name, $"They would settle on {planets.GetFullName(home)}", secondsLeft)
        {
            Planet = home, People = peoples.Civilizations.First(people => people.Value == kind).Key,
        };
    }
}
