namespace Quenvell.Game;

/// <summary>Turns the level of the playable area into the distance that the player may fly from the middle of the layer.</summary>
public sealed class PlayableAreaManager(
    PlayableAreaConfigurationSO configuration, SignalBus signalBus, Lifetime lifetime, GameTime time, Stage stage, ResourcesMediator wallet,
    PlayableAreaExpansion expansion, SaveManager saveManager, ILogger<PlayableAreaManager> logger)
    : SavableObject(saveManager, SaveFileEnum.PlayableArea, SaveKeysEnum.PlayerProgress), IInitializable, ITickable
{
    /// <summary>World units a second at which the area is seen to grow.</summary>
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

    /// <summary>The player watches it.</summary>
    public bool IsGrowing => expansion.IsPlaying;

    /// <summary>How far from the middle of the layer the player may fly.</summary>
    public float Reach => _playableAreaRadius;

    /// <summary>How far from <see cref="PlayableAreaMediator.VisibleMiddle"/> the area is seen to end now; nothing where it has no end.</summary>
    public float? VisibleRadius => _currentPlayableAreaRadius > 0 && HasEnd ? _currentPlayableAreaRadius + PlayableAreaMediator.VisibleBeyond : null;

    /// <summary>The price of the next level, or of the last one.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, int> NextLevelRequirements => GetConfigurationLevel(CurrentStructureLevel + 1).RequiredResourcesToAcquire;

    public int CurrentTileSizeArea => GetConfigurationLevel(CurrentStructureLevel).TileArea;

    public float CurrentWorldSizeArea => _gridSize * CurrentTileSizeArea;

    /// <summary>How wide the world was before the present level.</summary>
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
        if (time.Scale <= 0) return;
        var step = _currentLayer == LayerTypeEnum.Space ? float.PositiveInfinity : HeatmapSpeed * time.Delta;
        _currentPlayableAreaRadius = Math.Min(_playableAreaRadius, _currentPlayableAreaRadius + step);
        stage.Values.Set("_PlayableAreaBoundarySize", _currentPlayableAreaRadius * 2);
        stage.Values.Set("_PlayableAreaBorder", new Vector4(PlayableAreaMediator.VisibleMiddle, VisibleRadius ?? 0));
    }

    /// <summary>The last level's for any beyond it.</summary>
    public PlayableAreaLevelConfiguration GetConfigurationLevel(int level)
    {
        if (configuration.PlayableAreaLevels.Count > 0) return configuration.PlayableAreaLevels[Math.Clamp(level, 0, MaxStructureLevel)];
        logger.LogWarning("Playable area configuration not set up correctly!");
        return new PlayableAreaLevelConfiguration();
    }

    /// <summary>
    /// Sells the next level. Price and level are saved together at once, then the player sees the area grow. False if there is none,
    /// he can't pay it, or he is still watching the last one.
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

    /// <summary>Puts the area at a level and saves it; the player sees it grow, while a smaller one holds at once.</summary>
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
