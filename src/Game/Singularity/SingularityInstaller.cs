namespace Quenvell.Game;

public sealed class SingularityInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<InitialSingularityBillboardDiegeticActivateSignal>();
        signals.Declare<ChangeInitialSingularityBillboardState>();
    }
}
