namespace Quenvell.Game;

public sealed class CivilizationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<TachyonPlaces>();
        bind.Settings<CivilizationsSO>("Civilizations/CivilizationsSO");
        bind.Single<CivilizationMediator>();
        bind.Single<CivilizationManager>();
        bind.Single<CivilizationConditions>();
        bind.Single<FutureHomes>();
        bind.Single<UnmetPeoples>();
        bind.Single<AwaitedHomes>();
        bind.Single<SettlingAdvice>();
        bind.Single<MakingAdvice>();
        bind.Single<HomelessPeoples>();
        bind.Single<FutureStars>();
        bind.Single<RoomForPeoples>();
        bind.Single<Newcomers>();
        bind.Single<TownWishes>();
        bind.Single<ReturningWishes>();
        bind.Single<WishRivals>();
        bind.Single<CrewAdvice>();
        bind.Single<CatchingAdvice>();
        bind.Single<WishSources>();
        bind.Single<TownPromises>();
        bind.Single<TownStages>();
        bind.Single<TownIncome>();
        bind.Single<GoodTrades>();
        bind.Single<WishSigns>();
        bind.Single<GoodDeliveries>();
        bind.Single<Celebrations>();
        bind.Single<TownSpectacle>();
        bind.Single<CampPainter>();
        bind.Single<SettlementPainter>();
        bind.Single<ShipPainter>();
        bind.Single<TrafficPainter>();
        bind.Single<FireworksPainter>();
        bind.Single<TownGiftPainter>();
        bind.Single<CelebrationPainter>();
        bind.Single<TownGifts>();
        bind.SingleAs<PickableTownGift, Pickable>(); // After the planets, because the later one of two objects under the pointer gets the click.
        bind.World("Civilizations/TradeRoutes.xml");
        bind.Window<CivilizationConfigurationWindowSignal>("Civilizations/CivilizationConfigurationWindow.xml");
        bind.Window<CivilizationDetailsWindowSignal>("Civilizations/CivilizationDetailsWindow.xml");
        bind.TutorialReason<CivilizationLessons>();
        bind.SingleAs<CivilizationLooseEnds, ILooseEndSource>();
        bind.Mission<CreateCivilizationSignal, CivilizationManager>(
            MissionTypeEnum.CreateCivilization, static (_, civilizations) => civilizations.GetDataFromSave().Count, static (_, _, _) => 1);
        // Wishes that were granted before the mission began count too, since they come again only after days.
        bind.Mission<RequiredCivilizationTaskSignal, CivilizationManager>(
            MissionTypeEnum.CivilizationTask, static (_, civilizations) => civilizations.GetDataFromSave().Sum(TownStages.DeliveriesTo),
            static (_, _, _) => 1, countsEach: true);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateCivilizationSignal>();
        signals.Declare<RequiredCivilizationTaskSignal>();
        signals.Declare<TownGiftClickSignal>();
        signals.Declare<CivilizationConfigurationWindowSignal>();
        signals.Declare<CivilizationDetailsWindowSignal>();
    }
}
