namespace Quenvell.Game;

/// <summary>
/// Stores all hot spots, and the additional data of gluon fields. The hot spots of a tile are generated at the first request and then stay the same. Other
/// classes change the records directly and then call <see cref="SaveFields()"/>.
/// </summary>
public sealed class GenericFieldsManager(
    SaveManager saveManager, HeatMapManager heatMap, GravityFieldsUpgradesConfiguration gravity, MagneticFieldsUpgradesConfiguration magnetic,
    PlayableAreaMediator area, GameECSViewsManager views, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.HotSpots, SaveKeysEnum.GenericFieldsManager), IInitializable, ITickable
{
    private const int DistanceFromCenter = 3;

    /// <summary>
    /// Radius in tiles within which hot spots are generated in advance. A large area has thousands of tiles, so the others follow when the player comes near.
    /// </summary>
    private const int MostTilesAhead = 7;

    private static readonly LayerTypeEnum[] Layers = [LayerTypeEnum.QGP, LayerTypeEnum.Atom];

    private readonly Dictionary<string, (HotSpotData HotSpot, LayerTypeEnum Layer)> _hotSpots = [];
    private readonly Dictionary<LayerTypeEnum, List<HotSpotData>> _hotSpotsByLayer = new() { [LayerTypeEnum.QGP] = [], [LayerTypeEnum.Atom] = [] };
    private readonly Dictionary<string, MagneticFieldData> _magneticFields = [];
    [SaveField] private Dictionary<Vector2Int, HotSpotData[]> _qgpHotSpotDictionary = [];
    [SaveField] private Dictionary<Vector2Int, HotSpotData[]> _atomHotSpotDictionary = [];
    [SaveField] private List<MagneticFieldData> _magneticFieldDataList = [];
    private IEnumerator<(Vector2Int Tile, LayerTypeEnum Layer)>? _tilesAhead;

    /// <summary>Raised when all tiles of a grown area have their hot spots.</summary>
    public event Action? AreaFilled;

    /// <summary>Whether the hot spots of the whole playable area have been generated.</summary>
    public bool KnowsWholeArea => area.GetCurrentTileSizeArea() <= MostTilesAhead && _tilesAhead is null;

    public void Initialize()
    {
        LoadFields();
        foreach (var field in _magneticFieldDataList) _magneticFields[field.OwnerUID] = field;
        foreach (var layer in Layers)
            foreach (var hotSpots in GetHotSpotDictionaryByLayerType(layer)!.Values) Know(hotSpots, layer);

        signalBus.Subscribe<ModifyPlayableAreaSignal>(OnPlayableAreaModified, lifetime);
    }

    /// <summary>Generates only one tile at a time, so that no tick takes long.</summary>
    public void Tick()
    {
        if (_tilesAhead is null) return;
        if (!_tilesAhead.MoveNext())
        {
            _tilesAhead = null;
            AreaFilled?.Invoke();
            return;
        }

        var (tile, layer) = _tilesAhead.Current;
        GetHotSpotsOnTilePosition(tile, layer);
    }

    /// <summary>Returns an empty array for a layer without hot spots.</summary>
    public HotSpotData[] GetHotSpotsOnTilePosition(Vector2Int tile, LayerTypeEnum layer)
    {
        if (GetHotSpotDictionaryByLayerType(layer) is not { } tiles) return [];
        if (tiles.TryGetValue(tile, out var known)) return known;
        var made = tiles[tile] = heatMap.GetHotSpotsOnTile(tile, layer);
        Know(made, layer);
        foreach (var field in made) if (field.FieldType == HotSpotFieldTypeEnum.Gravity) field.ParticlesRemainToCollect = field.ParticlesCapacity;
        SaveFields();
        return made;
    }

    /// <summary>Returns the hot spots within three tiles on each side, inside the playable area.</summary>
    public List<HotSpotData> GetHotSpotWithNeighbours(Vector2Int centre, LayerTypeEnum layer) =>
        [.. GetNeighboursTiles(centre).SelectMany(tile => GetHotSpotsOnTilePosition(tile, layer))];

    /// <summary>Returns the tiles within three tiles on each side, inside the playable area.</summary>
    public List<Vector2Int> GetNeighboursTiles(Vector2Int centre)
    {
        var tiles = new List<Vector2Int>();
        for (var x = -DistanceFromCenter; x <= DistanceFromCenter; x++)
        {
            for (var y = -DistanceFromCenter; y <= DistanceFromCenter; y++)
            {
                if (IsPlayable(centre + new Vector2Int(x, y))) tiles.Add(centre + new Vector2Int(x, y));
            }
        }

        return tiles;
    }

    public bool IsPlayable(Vector2Int tile) => HotSpotMagnitudeUtility.IsPlayable(tile, area.GetCurrentTileSizeArea());

    /// <summary>Returns null and <see cref="LayerTypeEnum.None"/> if there is no such hot spot.</summary>
    public (HotSpotData? HotSpot, LayerTypeEnum Layer) GetHotSpotDataByGUID(string guid) =>
        _hotSpots.TryGetValue(guid, out var known) ? known : (null, LayerTypeEnum.None);

    /// <summary>Returns the additional data of a gluon field, or null for any other field.</summary>
    public MagneticFieldData? GetMagneticFieldDataByGUID(string guid) => _magneticFields.GetValueOrDefault(guid);

    /// <summary>Returns null for any other field.</summary>
    public MagneticField? FindMagneticField(string guid) =>
        GetMagneticFieldDataByGUID(guid) is { } data && GetHotSpotDataByGUID(guid) is ({ } hotSpot, var layer) ? new(hotSpot, data, layer) : null;

    public IReadOnlyList<MagneticFieldData> GetAllMagneticFields() => _magneticFieldDataList;

    /// <summary>Returns all hot spots that have been generated, with their layers.</summary>
    public IReadOnlyCollection<(HotSpotData HotSpot, LayerTypeEnum Layer)> GetHotSpotDataArray() => _hotSpots.Values;

    /// <summary>Returns the live list of a layer without copying it.</summary>
    internal List<HotSpotData> GetHotSpots(LayerTypeEnum layer) => _hotSpotsByLayer.GetValueOrDefault(layer) ?? [];

    public Dictionary<Vector2Int, HotSpotData[]>? GetHotSpotDictionaryByLayerType(LayerTypeEnum layer) => layer switch
    {
        LayerTypeEnum.QGP => _qgpHotSpotDictionary,
        LayerTypeEnum.Atom => _atomHotSpotDictionary,
        _ => null,
    };

    /// <summary>
    /// Removes far tiles in which the player owns nothing. A player who flies much would otherwise save thousands of them every few seconds. They are generated
    /// again, with full fields, when the player comes near.
    /// </summary>
    /// <param name="occupied">Ids of the hot spots with a graviton.</param>
    internal void ForgetUnused(IReadOnlySet<string> occupied)
    {
        foreach (var layer in Layers)
        {
            var tiles = GetHotSpotDictionaryByLayerType(layer)!;
            foreach (var (tile, hotSpots) in tiles)
            {
                var isNear = Math.Max(Math.Abs(tile.X), Math.Abs(tile.Y)) <= MostTilesAhead;
                if (isNear || UnknownParts.AreIn(hotSpots) || hotSpots.Any(spot => HasPossessions(spot) || occupied.Contains(spot.OwnerUID))) continue;
                tiles.Remove(tile);
                foreach (var hotSpot in hotSpots)
                {
                    _hotSpots.Remove(hotSpot.OwnerUID);
                    _magneticFields.Remove(hotSpot.OwnerUID);
                }
            }

            _hotSpotsByLayer[layer].RemoveAll(spot => !_hotSpots.ContainsKey(spot.OwnerUID));
        }

        _magneticFieldDataList.RemoveAll(field => !_magneticFields.ContainsKey(field.OwnerUID));
        SaveFields();
    }

    /// <summary>Applies the bought levels of a field. Also needed after loading, since a new version can change the values of levels.</summary>
    internal void FitToLevels(HotSpotData field)
    {
        field.RespawnTime = ValueOf(GravityFieldsUpgradeTypeEnum.RespawnTime);
        if (GetMagneticFieldDataByGUID(field.OwnerUID) is not { } data)
        {
            field.ParticlesCapacity = MathUtils.GetParticlesAmountBasedOnRadius(field.Radius) + (int)ValueOf(GravityFieldsUpgradeTypeEnum.SpawnAmount);
            return;
        }

        field.ParticlesCapacity = data.ProductionAmount = (int)ValueOfGluons(MagneticFieldsUpgradeTypeEnum.ProductionAmount);
        data.ProductionTime = ValueOfGluons(MagneticFieldsUpgradeTypeEnum.ProductionTime);
        data.StorageCount = (int)ValueOfGluons(MagneticFieldsUpgradeTypeEnum.Stock);
        data.BoostTime = ValueOfGluons(MagneticFieldsUpgradeTypeEnum.BoostTime);

        float ValueOf(GravityFieldsUpgradeTypeEnum upgrade) => gravity.Upgrades[upgrade].ValueAt(field.Level(upgrade));
        float ValueOfGluons(MagneticFieldsUpgradeTypeEnum upgrade) => magnetic.Upgrades[upgrade].ValueAt(data.Level(upgrade));
    }

    /// <summary>Saves changed records within ten seconds.</summary>
    public void SaveFields() => SaveFields(forceImmediateWrite: false);

    /// <summary>Saves changed records at the end of this tick.</summary>
    public void SaveFieldsForce() => SaveFields(forceImmediateWrite: true);

    /// <summary>Returns square rings of tiles around the middle, from the inside out.</summary>
    private static IEnumerable<Vector2Int> TilesWithin(int radius)
    {
        for (var ring = 0; ring <= radius; ring++)
        {
            for (var x = -ring; x <= ring; x++)
            {
                for (var y = -ring; y <= ring; y += Math.Abs(x) == ring ? 1 : 2 * ring) yield return new Vector2Int(x, y);
            }
        }
    }

    /// <summary>
    /// Returns whether the field has supplies, products, a tachyon, a boost, upgrades, or something from a newer version of the game. Particles of gravity
    /// fields don't count.
    /// </summary>
    private bool HasPossessions(HotSpotData spot) =>
        UnknownParts.AreIn(spot)
        || spot is not
        {
            State: 0, IsTachyonSpawned: false, SpawnAmountLevel: 0, RespawnTimeLevel: 0, TachyonSpawnLevel: 0, BoostValueLevel: 0, AppliedBoosterIndex: 0,
        }
        || (GetMagneticFieldDataByGUID(spot.OwnerUID) is { } field && HasPossessions(field));

    private static bool HasPossessions(MagneticFieldData field) =>
        UnknownParts.AreIn(field)
        || field is not
        {
            ResourcesInStorage.Count: 0, FullStorages: 0, ProductionAmountLevel: 0, StockLevel: 0, ProductionTimeLevel: 0, BoostTimeLevel: 0,
        };

    private void Know(HotSpotData[] hotSpots, LayerTypeEnum layer)
    {
        foreach (var hotSpot in hotSpots)
        {
            _hotSpots[hotSpot.OwnerUID] = (hotSpot, layer);
            _hotSpotsByLayer[layer].Add(hotSpot);
            if (hotSpot.FieldType == HotSpotFieldTypeEnum.Magnetic && !_magneticFields.ContainsKey(hotSpot.OwnerUID))
                _magneticFieldDataList.Add(_magneticFields[hotSpot.OwnerUID] = new MagneticFieldData { OwnerUID = hotSpot.OwnerUID });
            FitToLevels(hotSpot);
        }
    }

    private void OnPlayableAreaModified(ModifyPlayableAreaSignal signal)
    {
        if (GetHotSpotDictionaryByLayerType(views.CurrentLayerType) is null) return;
        var tiles = TilesWithin(Math.Min(signal.AreaTilesRadius, MostTilesAhead));
        _tilesAhead = tiles.SelectMany(static _ => Layers, static (tile, layer) => (Tile: tile, Layer: layer))
            .Where(ahead => !GetHotSpotDictionaryByLayerType(ahead.Layer)!.ContainsKey(ahead.Tile))
            .GetEnumerator();
    }
}
