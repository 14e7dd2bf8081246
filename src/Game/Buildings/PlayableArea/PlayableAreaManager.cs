namespace Quenvell.Game;

/// <summary>Sells the levels of the playable area, and determines how far from the middle of the layer the player may fly.</summary>
public sealed class PlayableAreaManager(
    PlayableAreaConfigurationSO configuration, SignalBus signalBus, Lifetime lifetime, GameTime time, Stage stage, ResourcesMediator wallet,
    PlayableAreaExpansion expansion, SaveManager saveManager, ILogger<PlayableAreaManager> logger)
    : SavableObject(saveManager, SaveFileEnum.PlayableArea, SaveKeysEnum.PlayerProgress), IInitializable, ITickable
{
    /// <summary>Speed at which the visible border moves outwards, in world units per second.</summary>
    private const float HeatmapSpeed = 200;

    private static readonly PlayableAreaLevelConfiguration Unbounded = new() { TileArea = 170 };

    [SaveField] private int _currentStructureLevel;
    private LayerTypeEnum _currentLayer = LayerTypeEnum.QGP;
    private float _gridSize;
    private float _playableAreaRadius;
    private float _currentPlayableAreaRadius;

    public int CurrentStructureLevel => _currentStructureLevel;

    public int MaxStructureLevel => configuration.PlayableAreaLevels.Count - 1;

    public bool IsIncreaseStructureLevelAvailable => CurrentStructureLevel < MaxStructureLevel;

    /// <summary>Whether the player is watching the area grow.</summary>
    public bool IsGrowing => expansion.IsPlaying;

    /// <summary>Distance from the middle of the layer within which the player may fly.</summary>
    public float Reach => _playableAreaRadius;

    /// <summary>Distance from <see cref="PlayableAreaMediator.VisibleMiddle"/> to the visible border. Null in a layer without a border.</summary>
    public float? VisibleRadius => _currentPlayableAreaRadius > 0 && HasEnd ? _currentPlayableAreaRadius + PlayableAreaMediator.VisibleBeyond : null;

    /// <summary>The price of the next level. At the last level, the price of that one.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, int> NextLevelRequirements => GetConfigurationLevel(CurrentStructureLevel + 1).RequiredResourcesToAcquire;

    public int CurrentTileSizeArea => GetConfigurationLevel(CurrentStructureLevel).TileArea;

    public float CurrentWorldSizeArea => _gridSize * CurrentTileSizeArea;

    /// <summary>Radius of the area at the previous level, in world units.</summary>
    public float FormerWorldSizeArea => _gridSize * GetConfigurationLevel(CurrentStructureLevel - 1).TileArea;

    private bool HasEnd => configuration.ActiveLayerTypes.Contains(_currentLayer);

    public void Initialize()
    {
        signalBus.Subscribe<ChangeLayerSignal>(OnChangeLayer, lifetime);
        signalBus.Subscribe<InitializeGridSizeSignal>(OnGridSize, lifetime);
        LoadFields();
        ApplyArea();
    }

    public void Tick()
    {
        if (time.IsPaused) return;
        var step = _currentLayer == LayerTypeEnum.Space ? float.PositiveInfinity : HeatmapSpeed * time.Delta;
        _currentPlayableAreaRadius = Math.Min(_playableAreaRadius, _currentPlayableAreaRadius + step);
        stage.Values.Set("_PlayableAreaBoundarySize", _currentPlayableAreaRadius * 2);
        stage.Values.Set("_PlayableAreaBorder", new Vector4(PlayableAreaMediator.VisibleMiddle, VisibleRadius ?? 0));
    }

    /// <summary>Returns the last level for any number beyond it.</summary>
    public PlayableAreaLevelConfiguration GetConfigurationLevel(int level)
    {
        if (configuration.PlayableAreaLevels.Count > 0) return configuration.PlayableAreaLevels[Math.Clamp(level, 0, MaxStructureLevel)];
        logger.LogWarning("Playable area configuration not set up correctly!");
        return new PlayableAreaLevelConfiguration();
    }

    /// <summary>
    /// Buys the next level and saves it at once. Then the player sees the area grow. Returns false if there is no next level, if the player can't pay, or while
    /// the area is growing.
    /// </summary>
    public bool TryIncreaseStructureLevel()
    {
        if (IsGrowing || !IsIncreaseStructureLevelAvailable || !wallet.TryPay(NextLevelRequirements)) return false;
        _currentStructureLevel++;
        SaveFields(forceImmediateWrite: true);
        expansion.Play(CurrentWorldSizeArea, ApplyArea);
        signalBus.Fire<ExpandAreaSignal>();
        return true;
    }

    /// <summary>Changes and saves the level without a price. A larger area grows visibly, a smaller one takes effect at once.</summary>
    public void SetStructureLevel(int level)
    {
        _currentStructureLevel = Math.Clamp(level, 0, Math.Max(0, MaxStructureLevel));
        SaveFields(forceImmediateWrite: false);
        ApplyArea();
    }

    private void OnChangeLayer(ChangeLayerSignal signal)
    {
        _currentLayer = signal.CurrentLayerType;
        ApplyArea();
    }

    private void OnGridSize(InitializeGridSizeSignal signal) => _gridSize = signal.GridWidth;

    private void ApplyArea()
    {
        var area = HasEnd ? GetConfigurationLevel(CurrentStructureLevel) : Unbounded;
        _playableAreaRadius = _gridSize * area.TileArea;
        if (_currentPlayableAreaRadius < 1) _currentPlayableAreaRadius = _playableAreaRadius;
        signalBus.Fire(new ModifyPlayableAreaSignal { CameraRestrictionMaxDistance = _playableAreaRadius, AreaTilesRadius = area.TileArea });
    }
}
