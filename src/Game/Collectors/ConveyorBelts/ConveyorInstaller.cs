namespace Quenvell.Game;

public sealed class ConveyorInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateCosmicStringSignal>();
    }
}
