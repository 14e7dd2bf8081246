namespace Quenvell.Game;

/// <summary>What the player's universe holds.</summary>
public sealed class UniverseTally(StarMediator stars, PlanetMediator planets, CivilizationMediator civilizations, BlueprintManager blueprints)
{
    /// <summary>Such as "25 stars", each with its sign.</summary>
    public IReadOnlyList<(string Sign, string Text)> Tell()
    {
        return
        [
            ("star", Tell(stars.GetDataFromSave().Count, "star")),
            ("planet", Tell(planets.GetDataFromSave().Count(static planet => planet.StructureType != StructureTypeEnum.PlanetSlot), "planet")),
            ("people", Tell(civilizations.CountPeoples(), "people")),
            ("flask", Tell(blueprints.GetAllUnlockedBlueprints().Count(), "recipe")),
        ];

        static string Tell(int amount, string name) => $"{amount} {name}{(amount == 1 ? "" : "s")}";
    }
}
