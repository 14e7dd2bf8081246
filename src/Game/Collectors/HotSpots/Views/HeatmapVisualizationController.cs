namespace Quenvell.Game;

/// <summary>Makes hot areas of the ground glow around the player's tile.</summary>
public sealed class HeatmapVisualizationController : SceneComponent
{
    private const int TilesAside = 2;
    private const int Tiles = 2 * TilesAside + 1;
    private const int PixelsOfTile = 32;

    /// <summary>Fields keep away from the sites of buildings, so the ground there is cold. The heat returns between these two distances.</summary>
    private const float ColdBesideSite = 15, WarmBesideSite = 45;

    [Service] private readonly HeatMapManager _heatMap = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly TilesSettings _tiles = null!;
    [Service] private readonly StructureSitesSO _sites = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly Texture _heat = new(
        Tiles * PixelsOfTile, Tiles * PixelsOfTile, TextureFormat.Grey8, new byte[Tiles * PixelsOfTile * Tiles * PixelsOfTile]);

    protected override void Created()
    {
        _signalBus.Subscribe<ChangeLayerSignal>(signal => Show(signal.CurrentLayerType, _views.CurrentTilePosition), Object.Lifetime);
        _signalBus.Subscribe<ChangeTileSignal>(signal => Show(_views.CurrentLayerType, signal.TilePosition), Object.Lifetime);
        _stage.Values.Set("_HeatMapMain", _heat);
        Show(_views.CurrentLayerType, _views.CurrentTilePosition);
    }

    protected override void Destroyed() => _stage.Values.Set("_WorldSize", Vector2.Zero);

    private void Show(LayerTypeEnum layer, Vector2Int tile)
    {
        var hasHeat = _heatMap.HasHeat(layer);
        _stage.Values.Set("_WorldSize", hasHeat ? new Vector2(_tiles.GridWidth, _tiles.GridHeight) * Tiles : Vector2.Zero);
        if (!hasHeat) return;
        var corner = tile - new Vector2Int(TilesAside, TilesAside);
        _stage.Values.Set("_WorldCenter", new Vector2(corner.X * _tiles.GridWidth, corner.Y * _tiles.GridHeight));
        for (var column = 0; column < Tiles; column++)
        {
            for (var row = 0; row < Tiles; row++) Copy(_heatMap.GetTileData(corner + new Vector2Int(column, row), layer), column, row);
        }

        foreach (var site in _sites.Sites.Values) if (site.LayerType == layer) Cool(site, corner);
        _heat.Changed();
    }

    private void Copy(HeatMapTileData tile, int column, int row)
    {
        var step = tile.TileSubdivisions / PixelsOfTile;
        for (var y = 0; y < PixelsOfTile; y++)
        {
            var line = _heat.Pixels.AsSpan(((row * PixelsOfTile + y) * Tiles + column) * PixelsOfTile, PixelsOfTile);
            for (var x = 0; x < PixelsOfTile; x++)
                line[x] = (byte)(Math.Clamp(tile.HeatAmplitudes[x * step + y * step * tile.TileSubdivisions], 0, 1) * byte.MaxValue);
        }
    }

    private void Cool(StructureSiteSO site, Vector2Int corner)
    {
        var pixel = _tiles.GridWidth / (float)PixelsOfTile;
        var size = Tiles * PixelsOfTile;
        var middle = new Vector2(site.Position.X, site.Position.Z) / pixel - new Vector2(corner.X, corner.Y) * PixelsOfTile;
        var pixels = _heat.Pixels.AsSpan();
        var reach = (site.Radius + WarmBesideSite) / pixel;
        for (var y = Math.Max(0, (int)(middle.Y - reach)); y < Math.Min(size, middle.Y + reach); y++)
        {
            for (var x = Math.Max(0, (int)(middle.X - reach)); x < Math.Min(size, middle.X + reach); x++)
            {
                var beside = Vector2.Distance(new Vector2(x, y), middle) * pixel - site.Radius;
                ref var heat = ref pixels[y * size + x];
                heat = (byte)(heat * Math.Clamp((beside - ColdBesideSite) / (WarmBesideSite - ColdBesideSite), 0, 1));
            }
        }
    }
}
