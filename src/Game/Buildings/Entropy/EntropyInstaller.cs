namespace Quenvell.Game;

public sealed class EntropyInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ClaimVantorNumberSignal>();
        signals.Declare<VantorWindowSignal>();
    }
}
