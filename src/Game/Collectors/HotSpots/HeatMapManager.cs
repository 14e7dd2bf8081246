namespace Quenvell.Game;

/// <summary>Provides the heat of every tile and generates hot spots from it.</summary>
public sealed class HeatMapManager
{
    /// <summary>Number of tiles whose heat is cached. The heat of others can be calculated again.</summary>
    private const int MostTilesKept = 400;

    private readonly Dictionary<LayerTypeEnum, HeatMapGenerator> _generators;
    private readonly Dictionary<(LayerTypeEnum Layer, Vector2Int Tile), HeatMapTileData> _heatMapTileCache = [];
    private readonly int _tileWidth;
    private readonly StructureSitesSO _sites;
    private readonly PlayableAreaConfigurationSO _area;

    public HeatMapManager(HeatMapConfigurationSO configuration, TilesSettings tiles, StructureSitesSO sites, PlayableAreaConfigurationSO area)
    {
        (_sites, _area) = (sites, area);
        _tileWidth = tiles.GridWidth;
        var offset = configuration.TilesToWorldBorder + configuration.TilesToWorldBorderSaveZone;
        _generators = configuration.Layers.ToDictionary(
            static layer => layer.Key,
            layer => new HeatMapGenerator(layer.Value.Generator, layer.Value.HeatMapTileSubdivisions, offset, tiles.GridWidth));
    }

    /// <summary>Whether each new tile gets one hot spot in its middle, regardless of the heat.</summary>
    public bool IsTestMap { get; set; }

    public bool HasHeat(LayerTypeEnum layer) => _generators.ContainsKey(layer);

    public HeatMapTileData GetTileData(Vector2Int tile, LayerTypeEnum layer)
    {
        if (_heatMapTileCache.TryGetValue((layer, tile), out var known)) return known;
        if (_heatMapTileCache.Count == MostTilesKept) _heatMapTileCache.Clear();
        return _heatMapTileCache[(layer, tile)] = _generators[layer].GenerateTile(tile);
    }

    /// <summary>Creates new records for the hot spots of a tile, still without particles. Apart from their ids, they are the same each time.</summary>
    public HotSpotData[] GetHotSpotsOnTile(Vector2Int tile, LayerTypeEnum layer)
    {
        var around = new HeatMapTileData[9];
        for (var i = 0; i < around.Length; i++) around[i] = GetTileData(tile + new Vector2Int(i / 3 - 1, i % 3 - 1), layer);
        var spots = IsTestMap
            ? [DebugHeatmapGenerator.GenerateHotSpot(tile, _tileWidth)]
            : _generators[layer].GenerateHotSpots(around, startingHotspotIndex: tile.X + tile.Y);
        return [.. spots.Where(spot => !IsBuiltOn(layer, spot) && !IsCut(spot, tile)).Select(spot => RecordOf(spot, tile))];
    }

    /// <summary>Returns whether the border of the first area that contains the tile would cross the field or exclude it.</summary>
    private bool IsCut(GeneratorHotSpotData spot, Vector2Int tile)
    {
        if (_area.PlayableAreaLevels.Find(level => HotSpotMagnitudeUtility.IsPlayable(tile, level.TileArea)) is not { } area) return false;
        var middle = new Vector2(PlayableAreaMediator.VisibleMiddle.X, PlayableAreaMediator.VisibleMiddle.Z);
        return Vector2.Distance(spot.WorldPosition, middle) + spot.Radius > area.TileArea * _tileWidth + PlayableAreaMediator.VisibleBeyond;
    }

    /// <summary>Returns whether the field would overlap the site of a building.</summary>
    private bool IsBuiltOn(LayerTypeEnum layer, GeneratorHotSpotData spot) => _sites.Sites.Values.Any(site =>
        site.LayerType == layer && Vector2.Distance(new Vector2(site.Position.X, site.Position.Z), spot.WorldPosition) < site.Radius + spot.Radius);

    private static HotSpotData RecordOf(in GeneratorHotSpotData spot, Vector2Int tile) => new()
    {
        OwnerUID = StringGenerator.GenerateStringGUID(),
        FieldType = spot.FieldType,
        TilePosition = tile,
        WorldPosition = spot.WorldPosition,
        Radius = spot.Radius,
    };
}
