namespace Quenvell.Tests;

/// <summary>What a test says to have a building without paying for it.</summary>
internal static class StructureVerbs
{
    public static void Build(this PlayedGame game, StructureTypeEnum structure) => game.Do(() =>
    {
        game.Get<StructureManager>().OpenSite(structure);
        var site = game.Get<StructureManager>().GetDataFromSave(structure)!;
        (site.IsBuilt, site.Resources) = (true, []);
    });
}
