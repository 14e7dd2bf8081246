namespace Quenvell.Game;

public sealed class AdInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<TransmissionService.Settings>("Ads/TransmissionService");
        bind.Single<TransmissionService>();
        bind.Single<AdManager>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<AdClosedSignal>(optional: true);
        signals.Declare<AdCompletedSignal>(optional: true);
        signals.Declare<AdLoadFailedSignal>(optional: true);
        signals.Declare<DisplayAdSignal>();
        signals.Declare<WatchAdTaskSignal>();
    }
}
