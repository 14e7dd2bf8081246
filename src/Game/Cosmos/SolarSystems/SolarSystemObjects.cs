namespace Quenvell.Game;

/// <summary>Lets the player come near the solar systems of a sector, and the sites of those to come.</summary>
internal sealed class SolarSystemObjects(StarSites sites, SolarSystemController systems, SpaceSO space) : ISpaceObjects
{
    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build)
    {
        if (build.View != SpaceViewTypeEnum.GalaxySector) yield break;
        foreach (var site in sites.FindUnfinished())
            yield return new(site.UID, GameEntityTypeEnum.PreBuildSimplifiedSolarSystem, site.WorldPosition, space.SiteRadius);
        foreach (var system in systems.GetDataFromSave().Where(system => system.ParentUID == build.UID))
            yield return new(system.UID, GameEntityTypeEnum.SimplifiedSolarSystem, system.Position, space.SolarSystemRadius);
    }
}
