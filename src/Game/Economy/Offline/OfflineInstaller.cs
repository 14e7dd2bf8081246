namespace Quenvell.Game;

public sealed class OfflineInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<OfflineMediator>();
        bind.Single<OfflineRates>();
        bind.Single<GravitonAbsence>();
        bind.Single<ProducerAbsence>();
        bind.Single<AbsenceIncome>();
        bind.Single<OfflineManager>();
        bind.Single<Offline>();
        bind.Single<OfflineReminder>();
        bind.Window<OpenOfflineRewardsWindowSignal>("Offline/OfflineRewardsWindow.xml");
        bind.Debug<OfflineManager>("Time and health", "Away for an hour", static offline => offline.SimulateOffline(TimeUtils.SecondsInHour));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<AFKSignal>();
        signals.Declare<ClaimOfflineResourcesSignal>();
        signals.Declare<OpenOfflineRewardsWindowSignal>();
    }
}
