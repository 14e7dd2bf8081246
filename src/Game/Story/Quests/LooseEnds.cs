namespace Quenvell.Game;

/// <summary>What a universe has still in store when its story is told. Each end is paid once.</summary>
public sealed class LooseEnds(
    CivilizationMediator civilizations, UnmetPeoples unmet, PeopleErrands errands, BlueprintManager blueprints, BlackHoleMediator blackHoles,
    BlackHoleUpgrades growth, GalaxySectorController sectors, UpgradesManager upgrades, UpgradesConfigurationSO upgradable, QuestsSO configuration,
    QuestManager quests, GameManager game, SignalBus signalBus)
{
    public const string Peoples = "Meet other peoples";

    /// <summary>Grows with each choice and each claim.</summary>
    public int Changes { get; private set; }

    /// <summary>What each of them pays.</summary>
    public Dictionary<ResourceTypeEnum, int> Reward => configuration.LooseEndReward;

    /// <summary>What leads to the end that the player has chosen, as long as something can be done there.</summary>
    public Errand? ChosenErrand => quests.FollowedEnd == GameManagerSavableFlagKeysEnum.None ? null : FindAll().FirstOrDefault(IsChosen)?.Errand;

    public IReadOnlyList<LooseEnd> FindAll() =>
    [
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForPeoples, Peoples, TellWanted, "people",
            civilizations.GetDataFromSave()?.DistinctBy(static people => people.CivilizationType).Count() ?? 0,
            civilizations.GetCivilizationSettings()?.Count ?? 0,
            errands.Find()),
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForBlueprints,
            "Find all blueprints",
            static () => "Capsules drop them at random, the research station looks for the one you want. Each fills a gap in the atlas.", "flask",
            blueprints.GetAllUnlockedBlueprints().Count(), blueprints.Blueprints.Count,
            new Errand(MissionTypeEnum.ResearchBlueprint, "Find all blueprints")),
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForBlackHoles,
            "Grow the far black holes",
            () => $"Each wants {growth.StarsNeeded} stars that have ended around it. Then its whole region works for you.", "galaxy",
            blackHoles.GetDataFromSave().Count(growth.IsGrown), sectors.GetAreas(GalaxySectorData.FirstUID).Count,
            new Errand(MissionTypeEnum.CreateStarburstRegion, "Grow the far black holes")),
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForSuit,
            "Outgrow the suit", static () => "Every upgrade has a last level. Nobody has seen all of them.", "rocket",
            upgradable.Upgrades.Keys.Sum(upgrades.GetUpgradeLevel), upgradable.Upgrades.Values.Sum(HighestLevel), Errand: null),
    ];

    /// <summary>One that is done and not paid, else the one that the player has chosen, else the first that is not done, and how far it is.</summary>
    public LooseEnd Find()
    {
        var all = FindAll();
        return all.FirstOrDefault(IsUnpaid) ?? all.FirstOrDefault(IsChosen) ?? all.FirstOrDefault(static end => !end.IsDone)
            ?? new LooseEnd(GameManagerSavableFlagKeysEnum.None, "Play on", static () => "", "", 1, 1, Errand: null);
    }

    /// <summary>Its reward waits.</summary>
    public bool IsUnpaid(LooseEnd end) => end.IsDone && end.Paid != GameManagerSavableFlagKeysEnum.None && !game.GetSavableFlagByKey(end.Paid);

    public void Claim(LooseEnd end)
    {
        if (!IsUnpaid(end)) return;
        game.SetSavableFlagByKey(end.Paid, true);
        Changes++;
        signalBus.Fire(new ResourcesSignal { ResourceOperationType = ResourceOperationTypeEnum.Add, Resources = Reward });
    }

    /// <summary>The player is led to it.</summary>
    public bool IsFollowed(LooseEnd end) => Find().Paid == end.Paid;

    /// <summary>The way leads there from now on.</summary>
    public void Choose(LooseEnd end)
    {
        quests.Follow(end);
        Changes++;
    }

    private string TellWanted() => errands.Wanted is { } wanted ? unmet.TellWishes(wanted) : "";

    private bool IsChosen(LooseEnd end) => end.Paid == quests.FollowedEnd && !end.IsDone;

    private static int HighestLevel(IUpgradeLevels upgrade)
    {
        var level = 0;
        while (upgrade.CanAdvance(level)) level++;
        return level;
    }
}

/// <param name="Paid">The flag that it was paid.</param>
/// <param name="Name">What is to be done.</param>
/// <param name="Describe">Tells how.</param>
/// <param name="Sign">Its picture.</param>
/// <param name="Done">How much of it is.</param>
/// <param name="All">How much there is.</param>
/// <param name="Errand">What leads there. None for what is done anywhere, or has to wait.</param>
public sealed record LooseEnd(GameManagerSavableFlagKeysEnum Paid, string Name, Func<string> Describe, string Sign, int Done, int All, Errand? Errand)
{
    public bool IsDone => Done >= All;
}
