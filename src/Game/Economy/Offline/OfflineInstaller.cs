namespace Quenvell.Game;

public sealed class OfflineInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<OfflineMediator>();
        bind.Single<OfflineRates>();
        bind.Single<ExpectedIncome>();
        bind.Single<ShortageAdvice>();
        bind.Single<NightSupplies>();
        bind.Single<SupplyAdvice>();
        bind.Single<GravitonAbsence>();
        bind.Single<ProducerAbsence>();
        bind.Single<AbsenceEarnings>();
        bind.Single<LatestReport>();
        bind.Single<AbsenceNews>();
        bind.Single<FinishedWork>();
        bind.Single<NewsChoice>();
        bind.Single<OfflineManager>();
        bind.Single<Offline>();
        bind.Single<OfflineReminder>();
        bind.Single<AbsenceIncome>();
        bind.Window<OpenOfflineRewardsWindowSignal>("Offline/OfflineRewardsWindow.xml");
        bind.Hud(HudPlaceEnum.Menu, "Offline/ReportButton.xml", order: 80);
        bind.Debug<OfflineManager>("Time and health", "Away for an hour", static offline => offline.SimulateOffline(TimeUtils.SecondsInHour));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<AFKSignal>();
        signals.Declare<ClaimOfflineResourcesSignal>();
        signals.Declare<OpenOfflineRewardsWindowSignal>();
        signals.Declare<ReadySignal>();
        signals.Declare<ReportLeftSignal>();
    }
}
