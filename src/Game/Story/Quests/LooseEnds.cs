namespace Quenvell.Game;

/// <summary>What a universe has still in store when its story is told.</summary>
public sealed class LooseEnds(
    CivilizationMediator civilizations, UnmetPeoples unmet, PeopleErrands errands, BlueprintManager blueprints, BlackHoleMediator blackHoles, BlackHoleUpgrades growth, GalaxySectorController sectors,
    UpgradesManager upgrades, UpgradesConfigurationSO upgradable)
{
    public const string Peoples = "Meet other peoples";

    public IReadOnlyList<LooseEnd> FindAll() =>
    [
        new(
            Peoples, errands.Wanted is { } wanted ? unmet.TellWishes(wanted) : "", "people",
            civilizations.GetDataFromSave()?.DistinctBy(static people => people.CivilizationType).Count() ?? 0, civilizations.GetCivilizationSettings()?.Count ?? 0),
        new(
            "Find all blueprints", "Capsules drop them at random, the research station looks for the one you want. Each fills a gap in the atlas.", "flask",
            blueprints.GetAllUnlockedBlueprints().Count(), blueprints.Blueprints.Count),
        new(
            "Grow the far black holes", $"Each wants {growth.StarsNeeded} stars that have ended around it. Then its whole region works for you.", "galaxy",
            blackHoles.GetDataFromSave().Count(growth.IsGrown), sectors.GetAreas(GalaxySectorData.FirstUID).Count),
        new(
            "Outgrow the suit", "Every upgrade has a last level. Nobody has seen all of them.", "rocket",
            upgradable.Upgrades.Keys.Sum(upgrades.GetUpgradeLevel), upgradable.Upgrades.Values.Sum(HighestLevel)),
    ];

    /// <summary>The first of them that is not done, and how far it is.</summary>
    public LooseEnd Find() => FindAll().FirstOrDefault(static end => !end.IsDone) ?? new LooseEnd("Play on", "", "", 1, 1);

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
