namespace Quenvell.Game;

public sealed class MagneticFieldsInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeMagneticFieldsSignal>();
        signals.Declare<UpgradeMagneticFieldsWindowSignal>();
    }
}
