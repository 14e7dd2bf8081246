namespace Quenvell.Game;

public sealed class GravityFieldsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<GravityFieldsUpgradesConfiguration>("GravityFields/GravityFieldsUpgradesConfiguration");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeGravityFieldsSignal>();
        signals.Declare<GravityFieldsUpgradeWindowSignal>();
    }
}
