namespace Quenvell.Tests;

/// <summary>Builds structures without a price.</summary>
internal static class StructureVerbs
{
    public static void Build(this PlayedGame game, params StructureTypeEnum[] buildings) => game.Do(() =>
    {
        var structures = game.Get<StructureManager>();
        foreach (var building in buildings)
        {
            structures.OpenSite(building);
            var site = structures.GetDataFromSave(building)!;
            site.IsBuilt = true;
            site.Resources = [];
            structures.RemoveElementFromSave(site.UID);
            structures.AddElementToSave(site);
        }
    });
}
