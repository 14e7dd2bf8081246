namespace Quenvell.Game;

/// <summary>What the player's universe holds.</summary>
public sealed class UniverseTally(StarMediator stars, PlanetMediator planets, CivilizationMediator civilizations, BlueprintManager blueprints)
{
    public IReadOnlyList<(string Sign, int Amount, string Name)> Count() =>
    [
        ("star", stars.GetDataFromSave().Count, "star"),
        ("planet", planets.GetDataFromSave().Count(static planet => planet.StructureType != StructureTypeEnum.PlanetSlot), "planet"),
        ("people", civilizations.GetDataFromSave().Count, "town"),
        ("flask", blueprints.GetAllUnlockedBlueprints().Count(), "recipe"),
    ];
}
