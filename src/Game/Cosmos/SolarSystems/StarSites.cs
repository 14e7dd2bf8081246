namespace Quenvell.Game;

/// <summary>Opens the sites of stars: where a region has been set up, and around a black hole when it is born and when it has grown.</summary>
public sealed class StarSites(
    StructureManager structures, SolarSystemController systems, GalaxySectorController sectors, StarburstRegionMediator regions, BlackHoleMediator blackHoles,
    StarMediator stars, ResourcesMediator wallet, SpaceSO space, SignalBus signalBus, Lifetime lifetime) : IInitializable, ISpaceObjects
{
    private static readonly Vector2Int Tile = new(70, 70);

    /// <summary>How many times its usual price each site costs now.</summary>
    public int CostMultiplier => StarUtils.CountCostMultiplier(structures.GetDataFromSave(), stars.GetDataFromSave());

    public void Initialize()
    {
        signalBus.Subscribe<CreateSimplifiedSolarSystemSignal>(
            signal => Open(signal.UID, signal.ParentUID, null, signal.StructureType, signal.WorldPosition), lifetime);
        signalBus.Subscribe<BlackHoleCreationSignal>(signal => OpenAround(signal.UID, BlackHoleStateEnum.BlackHole), lifetime);
        signalBus.Subscribe<UpgradeBlackHoleStateAfterUpgrade>(signal => OpenAround(signal.UID, signal.State), lifetime);
        signalBus.Subscribe<SpaceActivateLayerSignal>(OpenLost, lifetime);
    }

    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build) => build.View != SpaceViewTypeEnum.GalaxySector
        ? []
        :
        [
            .. FindUnfinished().Select(site =>
                new SpaceObject(site.UID, GameEntityTypeEnum.PreBuildSimplifiedSolarSystem, site.WorldPosition, space.SiteRadius)),
            .. systems.GetDataFromSave()
                .Where(system => system.ParentUID == build.UID)
                .Select(system => new SpaceObject(system.UID, GameEntityTypeEnum.SimplifiedSolarSystem, system.Position, space.SolarSystemRadius)),
        ];

    /// <summary>What it still needs of each resource that it costs, as long as a star costs so many times its usual price.</summary>
    public Dictionary<ResourceTypeEnum, int> GetMissing(StructureData site, int multiplier) =>
        structures.GetStructureResources(site.StructureType).ToDictionary(
            static cost => cost.Key, cost => Math.Max(0, cost.Value * multiplier - site.Resources.GetValueOrDefault(cost.Key)));

    /// <summary>The player has all that it still needs.</summary>
    internal bool CanPay(StructureData site, int multiplier)
    {
        foreach (var (resource, cost) in structures.GetStructureResources(site.StructureType))
        {
            if (!wallet.CheckIfPlayerHasRequiredResource(resource, cost * multiplier - site.Resources.GetValueOrDefault(resource))) return false;
        }

        return true;
    }

    /// <summary>What the site still needs that needs the least. Nothing if there is none.</summary>
    internal Dictionary<ResourceTypeEnum, int> FindLeastMissing()
    {
        var multiplier = CostMultiplier;
        return FindUnfinished().Select(site => GetMissing(site, multiplier)).MinBy(CollectionUtils.Sum) ?? [];
    }

    /// <summary>Those that still wait for resources.</summary>
    internal IEnumerable<StructureData> FindUnfinished() => structures.GetDataFromSave().Where(site => !site.IsFinished && IsStar(site.StructureType));

    internal int CountOpen() => structures.GetDataFromSave().Count(site => !site.IsBuilt && IsStar(site.StructureType));

    internal bool IsStar(StructureTypeEnum structure) => structures.GetBlueprint(structure).StructureGroup == StructureGroupTypeEnum.Star;

    /// <summary>Sites that are gone with a damaged file, without which no black hole could grow.</summary>
    private void OpenLost()
    {
        foreach (var region in regions.GetDataFromSave())
        {
            if (region.StarburstRegionState != StarburstRegionStateEnum.ConfigurationDone) continue;
            if (blackHoles.GetDataFromSave(region.UID) is { } blackHole) OpenAround(blackHole.UID, blackHole.BlackHoleState);
            else Open(region.UID, region.ParentUID, null, region.StarType, region.WorldPosition);
        }
    }

    /// <summary>Half of the places wait for the second step where there are two.</summary>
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
        foreach (var place in places) Open($"{Guid.NewGuid()}", region.ParentUID, blackHole, region.StarType, place.SpawnPoint);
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
            TilePosition = GridUtils.WorldToTilePosition(Tile, place),
            Resources = structures.GetStructureResources(star).ToDictionary(static cost => cost.Key, static _ => 0),
            IgnoreReloadStructures = true,
        });
    }
}
