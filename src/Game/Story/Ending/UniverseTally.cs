namespace Quenvell.Game;

/// <summary>Counts what the player's universe contains.</summary>
public sealed class UniverseTally(StarMediator stars, PlanetMediator planets, CivilizationMediator civilizations, BlueprintManager blueprints)
{
    /// <summary>Texts such as "25 stars", each with the name of its icon.</summary>
    public IReadOnlyList<(string Sign, string Text)> Tell()
    {
        return
        [
            ("star", Tell(stars.GetDataFromSave().Count, "star")),
            ("planet", Tell(planets.GetDataFromSave().Count(static planet => !planet.IsSlot), "planet")),
            ("people", Tell(civilizations.CountPeoples(), "people")),
            ("flask", Tell(blueprints.GetAllUnlockedBlueprints().Count(), "blueprint")),
        ];

        static string Tell(int amount, string name) => $"{amount} {name}{(amount == 1 ? "" : "s")}";
    }
}
