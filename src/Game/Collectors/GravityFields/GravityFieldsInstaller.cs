namespace Quenvell.Game;

public sealed class GravityFieldsInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeGravityFieldsSignal>();
        signals.Declare<GravityFieldsUpgradeWindowSignal>();
    }
}
