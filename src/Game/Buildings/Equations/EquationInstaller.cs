namespace Quenvell.Game;

public sealed class EquationInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<EquationClaimSignal>();
        signals.Declare<EquationWindowSignal>();
    }
}
