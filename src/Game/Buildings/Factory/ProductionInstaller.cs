namespace Quenvell.Game;

public sealed class ProductionInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<FactoryWindowSignal>();
        signals.Declare<CurrentProductionWindowSignal>();
        signals.Declare<ProductionProgressContainerWindowSignal>();
    }
}
