namespace Quenvell.Game;

public sealed class StatsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StatsConfigurationSO>("Statistics/StatsConfigurationSO");
        bind.SingleWithInterfaces<StatsManager>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpdateStatManagerSignal>();
    }
}
