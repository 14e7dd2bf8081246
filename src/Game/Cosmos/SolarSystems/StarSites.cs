namespace Quenvell.Game;

/// <summary>Opens star sites: one in the middle of a new region, and more around a black hole when it forms and grows.</summary>
public sealed class StarSites(
    StructureManager structures, SolarSystemController systems, GalaxySectorController sectors, StarburstRegionMediator regions, BlackHoleMediator blackHoles,
    StarMediator stars, SystemEdge edge, ResourcesMediator wallet, SpaceSO space, TilesSettings tiles, SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ISpaceObjects
{
    /// <summary>Factor by which each star site now costs more than usual.</summary>
    public int CostMultiplier => StarUtils.CountCostMultiplier(structures.GetDataFromSave(), stars.GetDataFromSave());

    public void Initialize()
    {
        signalBus.Subscribe<CreateSimplifiedSolarSystemSignal>(
            signal => Open(signal.UID, signal.ParentUID, null, signal.StructureType, signal.WorldPosition), lifetime);
        signalBus.Subscribe<BlackHoleCreationSignal>(signal => OpenAround(signal.UID, BlackHoleStateEnum.BlackHole), lifetime);
        signalBus.Subscribe<UpgradeBlackHoleStateAfterUpgrade>(signal => OpenAround(signal.UID, signal.State), lifetime);
        signalBus.Subscribe<SpaceActivateLayerSignal>(OpenLost, lifetime);
    }

    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build)
    {
        if (build.View != SpaceViewTypeEnum.GalaxySector) yield break;
        foreach (var site in FindUnfinished())
            yield return new(site.UID, GameEntityTypeEnum.PreBuildSimplifiedSolarSystem, site.WorldPosition, space.SiteRadius);
        foreach (var system in systems.GetDataFromSave().Where(system => system.ParentUID == build.UID))
            yield return new(system.UID, GameEntityTypeEnum.SimplifiedSolarSystem, system.Position, ReachOf(system));
    }

    /// <summary>
    /// Returns what the site still needs of each resource. Stars cost their usual price times the multiplier, which also rises with the star at a paid site.
    /// </summary>
    public Dictionary<ResourceTypeEnum, int> GetMissing(StructureData site, int multiplier) =>
        structures.GetStructureResources(site.StructureType).ToDictionary(
            static cost => cost.Key,
            cost => site.IsBuilt ? 0 : Math.Max(0, cost.Value * multiplier - site.Resources.GetValueOrDefault(cost.Key)));

    internal bool CanPay(StructureData site, int multiplier)
    {
        foreach (var (resource, cost) in structures.GetStructureResources(site.StructureType))
        {
            if (!wallet.CheckIfPlayerHasRequiredResource(resource, cost * multiplier - site.Resources.GetValueOrDefault(resource))) return false;
        }

        return true;
    }

    /// <summary>Returns a star site that the player can pay for, if necessary around this black hole. Null if there is none.</summary>
    internal StructureData? FindPayable(string? blackHole = null)
    {
        var multiplier = CostMultiplier;
        return FindUnfinished().FirstOrDefault(site => (blackHole is null || site.BlackHoleUID == blackHole) && CanPay(site, multiplier));
    }

    /// <summary>Returns what the site that needs the least still needs, or nothing if there is no site.</summary>
    internal Dictionary<ResourceTypeEnum, int> FindLeastMissing()
    {
        var multiplier = CostMultiplier;
        return FindUnfinished().Select(site => GetMissing(site, multiplier)).MinBy(CollectionUtils.Sum) ?? [];
    }

    /// <summary>Returns the star sites that still wait for resources.</summary>
    internal IEnumerable<StructureData> FindUnfinished() => structures.GetDataFromSave().Where(site => !site.IsFinished && IsStar(site.StructureType));

    internal int CountOpen() => structures.GetDataFromSave().Count(site => !site.IsBuilt && IsStar(site.StructureType));

    internal bool IsStar(StructureTypeEnum structure) => structures.GetBlueprint(structure).StructureGroup == StructureGroupTypeEnum.Star;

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

    /// <summary>Opens sites again that were lost with a damaged save file, since no black hole could grow without them.</summary>
    private void OpenLost()
    {
        foreach (var region in regions.GetDataFromSave())
        {
            if (region.StarburstRegionState != StarburstRegionStateEnum.ConfigurationDone) continue;
            if (blackHoles.GetDataFromSave(region.UID) is { } blackHole) OpenAround(blackHole.UID, blackHole.BlackHoleState);
            else Open(region.UID, region.ParentUID, null, region.StarType, region.WorldPosition);
        }
    }

    /// <summary>If the black hole grows in two steps, half of the star sites open only after the first one.</summary>
    private void OpenAround(string blackHole, BlackHoleStateEnum state)
    {
        if (regions.GetDataFromSave(blackHole) is not { } region || sectors.GetAreas(region.ParentUID).ElementAtOrDefault(region.Area) is not { } area) return;
        var half = area.IsTwoStepBlackHoleUpgrade ? area.SolarSystemSpawnPoints.Count / 2 : area.SolarSystemSpawnPoints.Count;
        var places = state switch
        {
            BlackHoleStateEnum.BlackHole => area.SolarSystemSpawnPoints.Take(half),
            BlackHoleStateEnum.SupermassiveBlackHole => area.SolarSystemSpawnPoints.Skip(half),
            _ => [],
        };
        foreach (var place in places) Open(StringGenerator.GenerateStringGUID(), region.ParentUID, blackHole, region.StarType, place.SpawnPoint);
    }

    private void Open(string uid, string sector, string? blackHole, StructureTypeEnum star, Vector3 place)
    {
        if (stars.GetDataFromSave().Exists(star => star.StarPosition == place)
            || structures.GetDataFromSave().Exists(structure => structure.UID == uid || (IsStar(structure.StructureType) && structure.WorldPosition == place)))
        {
            return;
        }

        signalBus.Fire(new StructureCreationSignal
        {
            UID = uid,
            ParentUID = sector,
            OtherRelationUID = blackHole,
            StructureGroupType = StructureGroupTypeEnum.Star,
            StructureType = star,
            WorldPosition = place,
            TilePosition = GridUtils.WorldToTilePosition(tiles.GridSize, place),
            Resources = structures.GetStructureResources(star).ToDictionary(static cost => cost.Key, static _ => 0),
            IgnoreReloadStructures = true,
        });
    }
}
