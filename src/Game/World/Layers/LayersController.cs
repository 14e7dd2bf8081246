namespace Quenvell.Game;

/// <summary>Builds a requested layer, and more of its tiles as the player flies.</summary>
public sealed class LayersController(
    GameECSViewsManager views, LayersModel layers, LayerAdapter adapter, SpaceMediator space, SignalBus signalBus, Lifetime lifetime,
    ILogger<LayersController> logger)
    : IInitializable
{
    private bool _isSubSceneReady;

    public void Initialize()
    {
        signalBus.Subscribe<ActivateLayerSignal>(OnActivate, lifetime);
        signalBus.Subscribe<ChangeTileSignal>(OnTileChanged, lifetime);
        signalBus.Subscribe<SubSceneLoadedSignal>(() => _isSubSceneReady = true, lifetime);
    }

    private void OnActivate(ActivateLayerSignal signal)
    {
        if (signal.GameEcsViewType != GameECSViewTypeEnum.LayerView) return;
        if (Find(signal.LayerType) is not { } configuration)
        {
            logger.LogError("The layer {Layer} has no configuration.", signal.LayerType);
            return;
        }

        var build = new LayerBuild(configuration, views.CurrentTilePosition, OnlyTiles: false);
        adapter.ActivateLayer(build);
        if (configuration.LayerType == LayerTypeEnum.Space) adapter.SendSpaceSignal(build.TilePosition);
        else adapter.SetupQuantumLayer(build);
    }

    private void OnTileChanged(ChangeTileSignal signal)
    {
        if (!_isSubSceneReady) return;
        if (views.IsInSpace) space.UpdateSpaceLayer(signal.TilePosition);
        else if (Find(views.CurrentLayerType) is { } configuration)
            adapter.UpdateQuantumLayer(new LayerBuild(configuration, signal.TilePosition, OnlyTiles: true));
    }

    private LayerConfigurationSO? Find(LayerTypeEnum layer) => layers.Layers.FirstOrDefault(configuration => configuration.LayerType == layer);
}
