namespace Quenvell.Game;

public sealed class MemoryGameInstaller : IDeclareSignalsInstaller
{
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
