namespace Quenvell.Game;

public sealed class TileInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<TilesSettings>("Tiles/TilesSettings");
        bind.Single<LayerComponentData>();
        bind.Single<TilesComponentData>();
        bind.SingleWithInterfaces<LayerSystem>();
        bind.SingleWithInterfaces<TilesSystem>();
        bind.SingleWithInterfaces<TileBufferIsSpawnedSetterSystem>();
        bind.SingleWithInterfaces<LayerCleanerSystem>();
        bind.SingleWithInterfaces<TileNeighboursCleanerSystem>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangeTileSignal>();
        signals.Declare<InitializeGridSizeSignal>();
    }
}
