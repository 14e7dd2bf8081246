namespace Quenvell.Game;

/// <summary>Knows what a universe has still in store when its story is told, and how far the player is with it.</summary>
public sealed class LooseEndProgress(
    CivilizationMediator civilizations, TownStages stages, PeopleErrands errands, ProductErrands products, BlueprintManager blueprints,
    BlackHoleMediator blackHoles, BlackHoleUpgrades growth, GalaxySectorController sectors, UpgradesManager upgrades)
{
    public const string Peoples = "Meet all ten peoples";

    private const string BlackHoles = "Grow the far black holes";
    private const string Metropolises = "Raise metropolises";

    public IReadOnlyList<LooseEnd> FindAll() =>
    [
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForPeoples, Peoples, TellWanted, "All ten live under your stars.", "people",
            civilizations.GetDataFromSave().DistinctBy(static people => people.CivilizationType).Count(), civilizations.GetCivilizationSettings().Count,
            () => errands.Find() ?? new Errand(MissionTypeEnum.CreateCivilization)),
        Recipes(GameManagerSavableFlagKeysEnum.WasPaidForIsotopes, "Find isotope recipes", "No isotope is a secret any more.", "atom", isIsotope: true),
        Recipes(
            GameManagerSavableFlagKeysEnum.WasPaidForBlueprints, "Find compound recipes", "Nothing is left that you couldn't mix.", "flask",
            isIsotope: false),
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForBlackHoles, BlackHoles,
            () => $"Each wants {growth.StarsNeeded} stars that have ended around it. Then its whole region works for you.",
            "The whole galaxy works for you.", "galaxy",
            blackHoles.GetDataFromSave().Count(growth.IsGrown), sectors.GetAreas(GalaxySectorData.FirstUID).Count,
            static () => new Errand(MissionTypeEnum.CreateStarburstRegion, BlackHoles)),
        Suit(),
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForMetropolises, Metropolises,
            () => $"One for every people. A town is one with the {stages[^1].Deliveries}th wish that you grant.",
            "Every people has a city that glows in the dark.", "crown",
            civilizations.GetCivilizationSettings().Keys.Count(stages.HasMetropolis), civilizations.GetCivilizationSettings().Count,
            static () => new Errand(MissionTypeEnum.CivilizationTask, Metropolises) { IsForMetropolis = true }),
    ];

    private LooseEnd Recipes(GameManagerSavableFlagKeysEnum paid, string name, string outcome, string sign, bool isIsotope)
    {
        var (found, all) = blueprints.CountFound(isIsotope);
        return new LooseEnd(
            paid, name, static () => "Capsules drop recipes at random, the research station looks for the one you want.", outcome, sign, found, all,
            () => products.FindResearch(isIsotope) ?? new Errand(MissionTypeEnum.ResearchBlueprint, name));
    }

    private LooseEnd Suit()
    {
        var (owned, all) = upgrades.CountLevels();
        return new LooseEnd(
            GameManagerSavableFlagKeysEnum.WasPaidForSuit, "Outgrow the suit",
            static () => "Every upgrade has a last level. Nobody has seen all of them.",
            "You have seen every last level. The suit is proud.", "rocket", owned, all);
    }

    private string TellWanted() => errands.Wanted is { } wanted ? $"{wanted.Name} would come next." : "";
}
