namespace Quenvell.Tests;

/// <summary>Builds structures without a price.</summary>
internal static class StructureVerbs
{
    public static void Build(this PlayedGame game, StructureTypeEnum structure) => game.Do(() =>
    {
        var structures = game.Get<StructureManager>();
        structures.OpenSite(structure);
        var site = structures.GetDataFromSave(structure)!;
        site.IsBuilt = true;
        site.Resources = [];
        structures.RemoveElementFromSave(site.UID);
        structures.AddElementToSave(site);
    });
}
