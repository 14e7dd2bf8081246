namespace Quenvell.Game;

/// <summary>What a universe has still in store when its story is told.</summary>
public sealed class LooseEnds(CivilizationMediator civilizations, BlueprintManager blueprints)
{
    public const string Peoples = "Meet other peoples";

    public IReadOnlyList<LooseEnd> FindAll() =>
    [
        new(
            Peoples, "Each kind of planet has its own. Settle one that is still silent.", "people",
            civilizations.GetDataFromSave()?.DistinctBy(static people => people.CivilizationType).Count() ?? 0, civilizations.GetCivilizationSettings()?.Count ?? 0),
        new(
            "Find all blueprints", "Capsules drop them at random, the research station looks for the one you want. Each fills a gap in the atlas.", "flask",
            blueprints.GetAllUnlockedBlueprints().Count(), blueprints.Blueprints.Count),
    ];

    /// <summary>The first of them that is not done, and how far it is.</summary>
    public LooseEnd Find() => FindAll().FirstOrDefault(static end => !end.IsDone) ?? new LooseEnd("Play on", "", "", 1, 1);
}

public sealed record LooseEnd(string Name, string Description, string Sign, int Done, int All)
{
    public bool IsDone => Done >= All;
}
