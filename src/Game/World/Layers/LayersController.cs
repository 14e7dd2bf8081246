namespace Quenvell.Game;

/// <summary>Builds a requested layer, and more of its tiles as the player flies.</summary>
public sealed class LayersController(
    GameECSViewsManager views, LayersModel layers, LayerAdapter adapter, SpaceMediator space, ECSManagerSystem world, SignalBus signalBus, Lifetime lifetime,
    ILogger<LayersController> logger)
    : IInitializable, ITickable
{
    private bool _isSubSceneReady;
    private bool _isOnNewTile;

    public void Initialize()
    {
        signalBus.Subscribe<ActivateLayerSignal>(OnActivate, lifetime);
        signalBus.Subscribe<ChangeTileSignal>(OnTileChanged, lifetime);
        signalBus.Subscribe<SubSceneLoadedSignal>(() => _isSubSceneReady = true, lifetime);
    }

    /// <summary>Fills the tiles around the pilot. While the world is still busy, the latest tile waits, so that it keeps up with the fastest pilot.</summary>
    public void Tick()
    {
        if (!_isOnNewTile || !world.IsIdle) return;
        _isOnNewTile = false;
        if (views.IsInSpace) space.UpdateSpaceLayer(views.CurrentTilePosition);
        else if (Find(views.CurrentLayerType) is { } configuration)
            adapter.UpdateQuantumLayer(new LayerBuild(configuration, views.CurrentTilePosition, OnlyTiles: true));
    }

    private void OnActivate(ActivateLayerSignal signal)
    {
        if (signal.GameEcsViewType != GameECSViewTypeEnum.LayerView) return;
        if (Find(signal.LayerType) is not { } configuration)
        {
            logger.LogError("The layer {Layer} has no configuration.", signal.LayerType);
            return;
        }

        _isOnNewTile = false;
        var build = new LayerBuild(configuration, views.CurrentTilePosition, OnlyTiles: false);
        adapter.ActivateLayer(build);
        if (configuration.LayerType == LayerTypeEnum.Space) adapter.SendSpaceSignal(build.TilePosition);
        else adapter.SetupQuantumLayer(build);
    }

    private void OnTileChanged()
    {
        if (!_isSubSceneReady) return;
        _isOnNewTile = true;
        Tick();
    }

    private LayerConfigurationSO? Find(LayerTypeEnum layer) => layers.Layers.FirstOrDefault(configuration => configuration.LayerType == layer);
}
