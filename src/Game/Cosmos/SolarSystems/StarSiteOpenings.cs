/*
 * Turns three signals into star sites, each created by firing a StructureCreationSignal from Open.
 * A site signal brings its own id and place and has no black hole. The two black hole signals go
 * through OpenAround, which reads the places from the area of the region that belongs to the hole
 * and makes a new id for each site.
 */
namespace Quenvell.Game;

/// <summary>Opens star sites: one in the middle of a new region, and more around a black hole when it forms and grows.</summary>
internal sealed class StarSiteOpenings(
    StructureManager structures, StarburstRegionMediator regions, GalaxySectorController sectors, TilesSettings tiles, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<CreateSimplifiedSolarSystemSignal>(
            signal => Open(signal.UID, signal.ParentUID, null, signal.StructureType, signal.WorldPosition), lifetime);
        signalBus.Subscribe<BlackHoleCreationSignal>(signal => OpenAround(signal.UID, BlackHoleStateEnum.BlackHole), lifetime);
        signalBus.Subscribe<UpgradeBlackHoleStateAfterUpgrade>(signal => OpenAround(signal.UID, signal.State), lifetime);
    }

    /// <summary>If the black hole grows in two steps, half of the star sites open only after the first one.</summary>
    private void OpenAround(string blackHole, BlackHoleStateEnum state)
    {
        // Opens nothing if the black hole has no region, or if the region's area index lies
        // outside the sector's list.
        if (regions.GetDataFromSave(blackHole) is not { } region || sectors.GetAreas(region.ParentUID).ElementAtOrDefault(region.Area) is not { } area) return;
        // With 5 points and two steps, half is 2: the first state opens 2 sites and the
        // supermassive one the other 3. With one step, half is 5, so Skip leaves none for the
        // second.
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
        // Each resource in the star's cost starts at 0, so nothing is paid yet.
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
