namespace Quenvell.Game;

/// <summary>What a universe has still in store when its story is told.</summary>
public sealed class LooseEnds(CivilizationMediator civilizations, BlueprintManager blueprints)
{
    public const string Peoples = "Meet other peoples";

    /// <summary>The first of them that is not done, and how far it is.</summary>
    public LooseEnd Find()
    {
        LooseEnd[] ends =
        [
            new(Peoples, civilizations.GetDataFromSave()?.DistinctBy(static people => people.CivilizationType).Count() ?? 0, civilizations.GetCivilizationSettings()?.Count ?? 0),
            new("Find all blueprints", blueprints.GetAllUnlockedBlueprints().Count(), blueprints.Blueprints.Count),
        ];
        return Array.Find(ends, static end => end.Done < end.All) ?? new LooseEnd("Play on", 1, 1);
    }
}

public sealed record LooseEnd(string Name, int Done, int All);
