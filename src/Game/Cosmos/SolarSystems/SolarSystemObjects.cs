namespace Quenvell.Game;

/// <summary>Lets the player come near the solar systems of a sector, and the sites of those to come.</summary>
internal sealed class SolarSystemObjects(StarSites sites, SolarSystemController systems, GalaxySectorController sectors, SystemEdge edge, SpaceSO space)
    : ISpaceObjects
{
    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build)
    {
        if (build.View != SpaceViewTypeEnum.GalaxySector) yield break;
        foreach (var site in sites.FindUnfinished())
            yield return new(site.UID, GameEntityTypeEnum.PreBuildSimplifiedSolarSystem, site.WorldPosition, space.SiteRadius);
        foreach (var system in systems.GetDataFromSave().Where(system => system.ParentUID == build.UID))
            yield return new(system.UID, GameEntityTypeEnum.SimplifiedSolarSystem, system.Position, ReachOf(system));
    }

    /// <summary>
    /// Returns the distance from which the player can enter a system: anywhere within its orbits, unless another star or a black hole is nearer.
    /// </summary>
    private float ReachOf(SolarSystemData system)
    {
        var next = float.PositiveInfinity;
        foreach (var area in sectors.GetAreas(system.ParentUID))
        {
            foreach (var place in area.SolarSystemSpawnPoints.Append(area.BlackHoleSpawnPoint))
            {
                if (Vector3.Distance(place.SpawnPoint, system.Position) is > 1 and var way) next = Math.Min(next, way);
            }
        }

        return Math.Max(space.SolarSystemRadius, Math.Min(edge.RadiusFromAfar(system.UID), next / 2));
    }
}
