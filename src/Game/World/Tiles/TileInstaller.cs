/*
 * Binds the tile settings, the tile data and the systems that work on it, and declares the signals
 * that TilemapController fires. The data is bound as single instances because the systems hand
 * results to each other through it.
 */
namespace Quenvell.Game;

public sealed class TileInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<TilesSettings>("Tiles/TilesSettings");
        bind.Single<LayerComponentData>();
        bind.Single<TilesComponentData>();
        bind.Single<LayerSystem>();
        bind.Single<TilesSystem>();
        bind.Single<TileBufferIsSpawnedSetterSystem>();
        bind.Single<LayerCleanerSystem>();
        bind.Single<TileNeighboursCleanerSystem>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangeTileSignal>();
        signals.Declare<InitializeGridSizeSignal>();
    }
}
