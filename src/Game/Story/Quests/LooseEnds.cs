namespace Quenvell.Game;

/// <summary>What a universe has still in store when its story is told.</summary>
public sealed class LooseEnds(
    CivilizationMediator civilizations, UnmetPeoples unmet, PeopleErrands errands, BlueprintManager blueprints, BlackHoleMediator blackHoles, BlackHoleUpgrades growth, GalaxySectorController sectors,
    UpgradesManager upgrades, UpgradesConfigurationSO upgradable, QuestManager quests, Pastimes pastimes)
{
    public const string Peoples = "Meet other peoples";

    private const string Recipes = "Find all blueprints";
    private const string BlackHoles = "Grow the far black holes";

    public IReadOnlyList<LooseEnd> FindAll() =>
    [
        new(
            Peoples, errands.Wanted is { } wanted ? unmet.TellWishes(wanted) : "", "people",
            civilizations.GetDataFromSave()?.DistinctBy(static people => people.CivilizationType).Count() ?? 0, civilizations.GetCivilizationSettings()?.Count ?? 0),
        new(
            Recipes, "Capsules drop them at random, the research station looks for the one you want. Each fills a gap in the atlas.", "flask",
            blueprints.GetAllUnlockedBlueprints().Count(), blueprints.Blueprints.Count),
        new(
            BlackHoles, $"Each wants {growth.StarsNeeded} stars that have ended around it. Then its whole region works for you.", "galaxy",
            blackHoles.GetDataFromSave().Count(growth.IsGrown), sectors.GetAreas(GalaxySectorData.FirstUID).Count),
        new(
            "Outgrow the suit", "Every upgrade has a last level. Nobody has seen all of them.", "rocket",
            upgradable.Upgrades.Keys.Sum(upgrades.GetUpgradeLevel), upgradable.Upgrades.Values.Sum(HighestLevel)),
    ];

    /// <summary>The one that the player has chosen, or the first that is not done, and how far it is.</summary>
    public LooseEnd Find()
    {
        var open = FindAll().Where(static end => !end.IsDone).ToList();
        return open.Find(end => end.Name == quests.FollowedEnd) ?? open.FirstOrDefault() ?? new LooseEnd("Play on", "", "", 1, 1);
    }

    /// <summary>What can be done for it now, or else besides. Null if there is nothing.</summary>
    public MissionSO? FindErrand() => quests.FollowedEnd switch
    {
        BlackHoles => new() { MissionTypeEnum = MissionTypeEnum.BlackHoleUpgrade },
        Recipes when blueprints.GetAllUnlockedBlueprints().Count() < blueprints.Blueprints.Count => new() { MissionTypeEnum = MissionTypeEnum.ResearchBlueprint, MissionTitle = "Research blueprints" },
        _ => errands.Find() ?? pastimes.Find(),
    };

    private static int HighestLevel(IUpgradeLevels upgrade)
    {
        var level = 0;
        while (upgrade.CanAdvance(level)) level++;
        return level;
    }
}

public sealed record LooseEnd(string Name, string Description, string Sign, int Done, int All)
{
    public bool IsDone => Done >= All;
}
