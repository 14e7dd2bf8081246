/*
 * Supplies three long-term goals: meeting all peoples, founding 24 towns and raising a metropolis
 * for each people. Each goal joins a saved flag with texts, a function that returns progress as a
 * pair of reached and wanted, and functions that find the next errand and picture. The first two
 * goals follow the guest in guests.Wanted, while the third follows the town from
 * wishes.FindNextMetropolis. These functions read the game state when they are called, not when
 * the list is made.
 */
namespace Quenvell.Game;

internal sealed class CivilizationLooseEnds(
    CivilizationMediator civilizations, TownStages stages, TownWishes wishes, GuestErrands guests, UnmetPeoples unmet, PlanetManager planets)
    : ILooseEndSource
{
    internal const string Peoples = "Meet all ten peoples";
    internal const string Towns = "Found two dozen towns";
    private const int TownsWanted = 24;

    /// <summary>The player's level without a town. Each further level brings one.</summary>
    private const int LevelWithoutTown = 21;

    /// <summary>
    /// Serves both as the goal's title and as an argument of its errand.
    /// </summary>
    private const string Metropolises = "Raise metropolises";

    /// <summary>Returns how many towns there should be at a level of the player after the last quest.</summary>
    internal static int CountTowns(int level) => Math.Min(TownsWanted, level - LevelWithoutTown);

    public IEnumerable<LooseEnd> MakeLooseEnds() =>
    [
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForPeoples, Peoples, TellWanted, "All ten live under your stars.", "people",
            () => (civilizations.CountPeoples(), civilizations.GetCivilizationSettings().Count))
        {
            // The first errand that is not null wins, so the general mission to found a
            // civilization comes up only when the guest gives neither.
            FindErrand = () => guests.Find() ?? guests.FindBuilding() ?? new Errand(MissionTypeEnum.CreateCivilization),
            FindPicture = ShowWanted,
            FindGuest = () => guests.Wanted,
        },
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForTowns, Towns, TellNextTown, "Two dozen towns, and each has kept a chair for you.", "home",
            () => (Math.Min(TownsWanted, civilizations.GetDataFromSave().Count), TownsWanted))
        {
            FindErrand = () => guests.Find() ?? guests.FindBuilding() ?? new Errand(MissionTypeEnum.CivilizationTask),
            FindPicture = ShowWanted,
            FindGuest = () => guests.Wanted,
        },
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForMetropolises, Metropolises, TellNextMetropolis, "Every people has a city that glows in the dark.", "crown",
            () => (civilizations.GetCivilizationSettings().Keys.Count(stages.HasMetropolis), civilizations.GetCivilizationSettings().Count))
        {
            FindErrand = static () => new Errand(MissionTypeEnum.CivilizationTask, Metropolises) { IsForMetropolis = true },
            FindPicture = ShowNextMetropolis,
        },
    ];

    /// <summary>
    /// Null without a wanted guest or a home for it. The settings are compared by reference, so the
    /// guest must be the very object they hold, or First throws.
    /// </summary>
    private Promise? ShowWanted() => guests.Wanted is { } guest && unmet.FindHome(guest) is { } home
        ? new Promise(PromiseKindEnum.People, "", "")
        {
            Planet = home, People = civilizations.GetCivilizationSettings().First(kind => kind.Value == guest).Key,
        }
        : null;

    /// <summary>
    /// A town has the same id as its planet, which is why its UID finds the planet.
    /// </summary>
    private Promise? ShowNextMetropolis() => wishes.FindNextMetropolis() is { } town
        ? new Promise(PromiseKindEnum.Town, "", "") { Planet = planets.GetDataFromSave(town.UID), People = town.CivilizationType, Growth = 1 }
        : null;

    private string TellWanted()
    {
        // Leaves the text empty when nobody is wanted.
        if (guests.Wanted is not { } wanted) return "";
        // The reason from the site goes first, and the plan is asked for only if that is empty. If
        // both are empty, the sentence ends after "next".
        var reason = CivilizationConditions.TellSite(wanted) is { Length: > 0 } site ? site : civilizations.FindPlan(wanted);
        return $"{wanted.Name} would come next{(reason.Length > 0 ? $", to {reason}" : "")}.";
    }

    /// <summary>
    /// Without a wanted guest this is the inverse of CountTowns: with 3 towns it names level 25,
    /// the first at which CountTowns gives 4.
    /// </summary>
    private string TellNextTown() =>
        guests.Wanted is null ? $"Another town will hear of you at level {civilizations.GetDataFromSave().Count + LevelWithoutTown + 1}." : TellWanted();

    private string TellNextMetropolis()
    {
        if (wishes.FindNextMetropolis() is not { } next) return "One for every people, also for those who are still to come.";
        // The last stage is the metropolis, so this is its total of deliveries less those already
        // made to the town.
        var left = stages[^1].Deliveries - TownStages.DeliveriesTo(next);
        return $"The {civilizations.GetCivilizationSettings()[next.CivilizationType].Name} come next: {left} more {(left == 1 ? "wish" : "wishes")}.";
    }
}
