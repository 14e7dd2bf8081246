namespace Quenvell.Game;

public sealed class MemoryGameInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleAs<MemoryGameScene, IFeatureScene>();
        bind.Single<MemoryFloorPainter>();
        bind.World("MemoryGame/MemoryGameStructure.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<MemoryGameSceneSignal>();
        signals.Declare<MemoryGameRequestStartSignal>();
        signals.Declare<MemoryGameChangeStateSignal>();
        signals.Declare<MemoryGameOpenSummaryWindowSignal>();
        signals.Declare<MemoryGameSpawnPointSignal>();
        signals.Declare<TreasureGameChangeStateSignal>();
    }
}
