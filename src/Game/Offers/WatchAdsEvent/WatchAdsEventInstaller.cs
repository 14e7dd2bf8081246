namespace Quenvell.Game;

public sealed class WatchAdsEventInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<WatchAdsEventDictionarySO>("WatchAdsEvent/WatchAdsEventDictionarySO");
        bind.Single<WatchAdsEventManager>();
        bind.Window("WatchAdsEvent/WatchAdsEventWindow.xml");
        bind.Hud(HudPlaceEnum.Menu, "WatchAdsEvent/WatchAdsEventButton.xml", order: 58);
        bind.Debug(
            "Offers", "End event", static () => new SpeedUpTimeSignal { Guid = WatchAdsEventManager.Timer, Id = CompletedActionTypeEnum.WatchAdsEventEnd });
        bind.Debug(
            "Offers", "Next event",
            static () => new SpeedUpTimeSignal { Guid = WatchAdsEventManager.Timer, Id = CompletedActionTypeEnum.WatchAdsEventNextStart });
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<WatchedAllAdsEventSignal>();
}
