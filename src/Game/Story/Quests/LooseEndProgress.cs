/*
 * Builds the list of goals that remain after the story and keeps their counts current. FindAll
 * makes the entries once, then lets each recount itself on every call. Texts, errands, pictures
 * and guests are delegates that ask the managers only when they are read, so they follow the game
 * even while an entry stays the same. The Tell methods write the hints, the Show methods choose
 * pictures, and Recipes makes both blueprint goals in the same way.
 */
namespace Quenvell.Game;

/// <summary>Knows the loose ends that are left after the story, and the player's progress with each.</summary>
public sealed class LooseEndProgress(
    CivilizationMediator civilizations, TownStages stages, TownWishes wishes, PeopleErrands errands, ProductErrands products, BlueprintManager blueprints,
    BlackHoleMediator blackHoles, BlackHoleUpgrades growth, GalaxySectorController sectors, UpgradesManager upgrades, UnmetPeoples unmet,
    PlanetManager planets, NextUpgrade nextUpgrade, MemoryGameManager memory)
{
    public const string Peoples = "Meet all ten peoples";

    /// <summary>
    /// These names also go into the errands of their goals, so both show the same constant.
    /// </summary>
    private const string BlackHoles = "Grow the far black holes";
    private const string Metropolises = "Raise metropolises";
    private const string Memory = "Learn the floor by heart";
    private const int MostNamed = 3;
    /// <summary>
    /// Both the target and the cap of the count: a best level of 13 still counts as 10 of 10.
    /// </summary>
    private const int MemoryLevels = 10;

    private LooseEnd[]? _all;

    /// <summary>Called very often, so a loose end is created again only if its progress has changed.</summary>
    public IReadOnlyList<LooseEnd> FindAll()
    {
        _all ??= MakeAll();
        // New entries stand at 0 of 0, which IsDone takes for done, so they must be recounted
        // before anyone gets them. A changed count puts a new record into the same array: a caller
        // who keeps the list sees it, one who keeps an entry has the old numbers.
        for (var i = 0; i < _all.Length; i++) _all[i] = _all[i].Recount();
        return _all;
    }

    private LooseEnd[] MakeAll() =>
    [
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForPeoples, Peoples, TellWanted, "All ten live under your stars.", "people",
            () => (civilizations.CountPeoples(), civilizations.GetCivilizationSettings().Count))
        {
            // Falls back step by step and ends with a general errand, so the result is never null.
            FindErrand = () => errands.Find() ?? errands.FindBuilding() ?? new Errand(MissionTypeEnum.CreateCivilization),
            FindPicture = ShowWanted,
            FindGuest = () => errands.Wanted,
        },
        Recipes(GameManagerSavableFlagKeysEnum.WasPaidForIsotopes, "Find isotope blueprints", "No isotope is a secret any more.", "atom", isIsotope: true),
        Recipes(
            GameManagerSavableFlagKeysEnum.WasPaidForBlueprints, "Find compound blueprints", "Nothing is left that you couldn't mix.", "flask",
            isIsotope: false),
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForBlackHoles, BlackHoles,
            TellNextBlackHole,
            "The whole galaxy works for you.", "galaxy",
            () => (blackHoles.GetDataFromSave().Count(growth.IsGrown), sectors.GetAreas(GalaxySectorData.FirstUID).Count))
        {
            FindErrand = static () => new Errand(MissionTypeEnum.CreateStarburstRegion, BlackHoles),
            FindPicture = static () => new Promise(PromiseKindEnum.BlackHole, "", ""),
        },
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForSuit, "Outgrow the suit",
            () => $"Every upgrade has a last level. The nearest: {nextUpgrade.TellNearlyDone()}.",
            "You have seen every last level. The suit is proud.", "rocket", upgrades.CountLevels)
        {
            Window = WindowTypeEnum.UpgradesWindow,
        },
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForMetropolises, Metropolises,
            TellNextMetropolis,
            "Every people has a city that glows in the dark.", "crown",
            () => (civilizations.GetCivilizationSettings().Keys.Count(stages.HasMetropolis), civilizations.GetCivilizationSettings().Count))
        {
            FindErrand = static () => new Errand(MissionTypeEnum.CivilizationTask, Metropolises) { IsForMetropolis = true },
            FindPicture = ShowNextMetropolis,
        },
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForMemory, Memory,
            static () => $"One wrong step, and you fall. Pass level {MemoryLevels} of the memory floor in a single run.",
            "The floor forgets things before you do.", "layers",
            () => (Math.Min(memory.BestLevel, MemoryLevels), MemoryLevels))
        {
            FindErrand = static () => new Errand(MissionTypeEnum.MemoryGame, Memory),
        },
    ];

    /// <summary>Recipes that the player doesn't have, either for the collider or for the mixer.</summary>
    private IEnumerable<BlueprintSO> FindSecrets(bool isIsotope) =>
        blueprints.Blueprints.Where(recipe => recipe.IsIsotope == isIsotope && !blueprints.IsBlueprintUnlocked(recipe.Type));

    /// <summary>
    /// The picture takes the first missing recipe, and First throws if there is none.
    /// LooseEnd.Picture therefore asks for it only while the count is below its total.
    /// </summary>
    private LooseEnd Recipes(GameManagerSavableFlagKeysEnum paid, string name, string outcome, string sign, bool isIsotope) =>
        new(paid, name, () => TellSecrets(isIsotope), outcome, sign, () => blueprints.CountFound(isIsotope))
        {
            FindErrand = () => products.FindResearch(isIsotope) ?? new Errand(MissionTypeEnum.ResearchBlueprint, name),
            FindPicture = () => new Promise(PromiseKindEnum.Recipe, "", "") { Resource = FindSecrets(isIsotope).First().MainProduct },
        };

    /// <summary>
    /// Null unless a people is wanted and a home is found for it. The settings are searched by
    /// value, since the guest is known but the promise needs its key.
    /// </summary>
    private Promise? ShowWanted() => errands.Wanted is { } guest && unmet.FindHome(guest) is { } home
        ? new Promise(PromiseKindEnum.People, "", "")
        {
            Planet = home, People = civilizations.GetCivilizationSettings().First(kind => kind.Value == guest).Key,
        }
        : null;

    private Promise? ShowNextMetropolis() => wishes.FindNextMetropolis() is { } town
        ? new Promise(PromiseKindEnum.Town, "", "") { Planet = planets.GetDataFromSave(town.UID), People = town.CivilizationType, Growth = 1 }
        : null;

    private string TellWanted()
    {
        if (errands.Wanted is not { } wanted) return "";
        var site = CivilizationConditions.TellSite(wanted);
        return $"{wanted.Name} would come next{(site.Length > 0 ? $", to {site}" : "")}.";
    }

    /// <summary>
    /// Tells of the hole with the most progress among those not yet grown; without one, it tells
    /// how a hole is born. Being able to grow is checked first, then having enough stars, so the
    /// second text appears when the stars suffice but something else is lacking. Otherwise it shows
    /// the count, such as 3 of 5 stars.
    /// </summary>
    private string TellNextBlackHole()
    {
        const string Outcome = "Then its whole region works for you.";
        var next = blackHoles.GetDataFromSave().Where(hole => !growth.IsGrown(hole)).MaxBy(static hole => hole.Progress);
        if (next is null) return $"Where a region's core has ended, one can be born. {Outcome}";
        if (growth.CanGrow(next)) return $"The next one can grow: fly there and press Upgrade. {Outcome}";
        return growth.HasEnoughStars(next)
            ? $"Enough stars have ended for the next one. {growth.TellNext(next)}"
            : $"The next one has seen {next.Progress} of {growth.StarsNeeded} stars end. {Outcome}";
    }

    private string TellNextMetropolis()
    {
        if (wishes.FindNextMetropolis() is not { } next) return "One for every people, also for those who are still to come.";
        // The last stage sets the target: if it takes 20 deliveries and the town has had 19, one
        // is left and the text says "wish" instead of "wishes".
        var left = stages[^1].Deliveries - TownStages.DeliveriesTo(next);
        return $"The {civilizations.GetCivilizationSettings()[next.CivilizationType].Name} come next: {left} more {(left == 1 ? "wish" : "wishes")}.";
    }

    private string TellSecrets(bool isIsotope)
    {
        var secrets = FindSecrets(isIsotope).Select(static recipe => recipe.DisplayName).ToList();
        // Five missing recipes give three names and "and 2 more"; with three or fewer, all are
        // named and this stays empty.
        var more = secrets.Count > MostNamed ? $" and {secrets.Count - MostNamed} more" : "";
        // A research errand without a title counts like no errand, so the general sentence appears
        // instead of an empty "Next".
        var next = products.FindResearch(isIsotope) is { Title: { Length: > 0 } step } ? $"Next: {step}." : "The research station looks for the one you want.";
        return $"Still a secret: {string.Join(", ", secrets.Take(MostNamed))}{more}. {next}";
    }
}
