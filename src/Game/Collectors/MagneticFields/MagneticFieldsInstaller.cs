namespace Quenvell.Game;

public sealed class MagneticFieldsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<MagneticFieldsUpgradesConfiguration>("MagneticFields/MagneticFieldsUpgradesConfiguration");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeMagneticFieldsSignal>();
        signals.Declare<UpgradeMagneticFieldsWindowSignal>();
    }
}
