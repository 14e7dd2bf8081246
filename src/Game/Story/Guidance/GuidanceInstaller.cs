/*
 * Registers the classes that choose the player's next work and lead them to it, and adds the
 * signpost to the HUD. They get each other through their constructors. MissionGuide picks a
 * mission, MissionGoals turns the work into goals, and GuidedFlight flies to the goal that
 * GuidedWay holds.
 */
namespace Quenvell.Game;

public sealed class GuidanceInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<ErrandPlaces>();
        bind.Single<ErrandTexts>();
        bind.Single<MissionGuide>();
        bind.Single<MissionChoice>();
        bind.Single<Destination>();
        bind.Single<NextWork>();
        bind.Single<BoostedWork>();
        bind.Single<WorkAtHand>();
        bind.Single<ArrivalHint>();
        bind.Single<Journeys>();
        bind.Single<MissionGoals>();
        bind.Single<RoomForCatch>();
        // Its users must share one instance, or GuidedFlight would miss the goal and the player's
        // wish that others have set on it.
        bind.Single<GuidedWay>();
        bind.Single<JourneyReminder>();
        bind.Single<SignpostNeed>();
        bind.Single<FlightWithRoom>();
        bind.Single<SiteApproach>();
        bind.Single<GatheringFlight>();
        bind.Single<FlightAfterUnloading>();
        bind.Single<GuidedFlight>();
        bind.Single<WayChoice>();
        bind.Single<WayUpdate>();
        bind.Single<ProductErrands>();
        bind.Single<GuestErrands>();
        bind.Single<OrderErrands>();
        bind.Single<PeopleErrands>();
        bind.Single<WantedProduct>();
        bind.Single<UsefulWork>();
        bind.Single<Pastimes>();
        bind.Single<GravitonTip>();
        bind.Single<Savings>();
        bind.Single<SpareResources>();
        // Both mission types find their place through the same PeopleErrands method. The cast is
        // needed because foreach can't infer a type for a bare collection expression.
        foreach (var mission in (MissionTypeEnum[])[MissionTypeEnum.CreateCivilization, MissionTypeEnum.CivilizationTask])
            bind.MissionPlace<PeopleErrands>(mission, static (errand, errands) => errands.FindPlace(errand));
        bind.Hud(HudPlaceEnum.Billboards, "Guidance/Signpost.xml", order: 10); // Above the lines of billboards.
    }
}
