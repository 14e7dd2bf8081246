/*
 * Registers the classes that answer questions about missions, errands, places and towns, so that
 * they can be injected. Binds makes one call per class and has no conditions. A new answer class
 * that others receive by injection needs its own line here.
 */
namespace Quenvell.Game;

public sealed class AnswersInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<GuidedWay>();
        bind.Single<Savings>();
        // Its constructor takes a ResourcesMediator, which isn't bound in this method and so has
        // to be bound elsewhere.
        bind.Single<SpareResources>();
        bind.Single<GuideAdvice>();
        bind.Single<Pastimes>();
        bind.Single<GuideDirections>();
        bind.Single<GuestErrands>();
        bind.Single<FieldPurchases>();
        bind.Single<FieldPlaces>();
        bind.Single<WayToSector>();
        bind.Single<ErrandTexts>();
        bind.Single<MissionGuide>();
        bind.Single<ErrandPlaces>();
        bind.Single<UsefulWork>();
        bind.Single<SpaceGoals>();
        bind.Single<WantedProduct>();
        bind.Single<NextWork>();
        bind.Single<BorderAdvice>();
        bind.Single<FieldMission>();
        bind.Single<Destination>();
        bind.Single<SpaceGoalFinder>();
        bind.Single<MachinePlaces>();
        bind.Single<MissionChoice>();
        bind.Single<UnmetPeoples>();
        bind.Single<HomelessPeoples>();
        bind.Single<FutureHomes>();
        // This class and GoodTrades take a CivilizationManager, which has to be bound elsewhere,
        // too.
        bind.Single<TownWishes>();
        bind.Single<GoodTrades>();
        bind.Single<AwaitedHomes>();
        bind.Single<TownStages>();
        bind.Single<TownPromises>();
        bind.Single<MakingAdvice>();
    }
}
