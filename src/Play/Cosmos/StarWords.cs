namespace Quenvell.Play;

/// <summary>
/// "build star" pays the next site, and sets up a region first if there is none. "enter star" shows the newest star, and "age star" ends its current
/// stage. "fly to star UID" flies there. The numbers are "star" for the stage of the shown star, and "black hole" for that of the first black hole.
/// </summary>
internal sealed class StarWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["build", "star"] => new ActStep(static play => BuildStar(play.View)),
        ["fly", "to", "star", var uid] => new FlyToStep("star", view => view.Get<StarMediator>().GetDataFromSave(uid)?.StarPosition),
        ["fly", "to", "shown", "star"] =>
            new FlyToStep("shown star", static view => Shown(view.Get<SpaceMediator>(), view.Get<StarMediator>()).StarPosition + SolarSystemController.Beside),
        ["enter", "star"] => new ActStep(static play => Enter(play.View, Newest(play.View.Get<StarMediator>()).StarUID)),
        ["age", "star"] => new ActStep(static play => AgeStar(play.View)),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words) => words switch
    {
        ["star"] => static game => (int)Shown(game.Get<SpaceMediator>(), game.Get<StarMediator>()).CurrentStarState,
        ["black", "hole"] => static game => game.Get<BlackHoleManager>().GetDataFromSave() is [var first, ..] ? (int)first.BlackHoleState : 0,
        _ => null,
    };

    private static StarData Shown(SpaceMediator space, StarMediator stars) =>
        space.GetCurrentSolarSystem() is { } system && stars.GetDataFromSave(system) is { } star ? star : Newest(stars);

    private static StarData Newest(StarMediator stars) => stars.GetDataFromSave() is [.., var star] ? star : throw new PlayException("there is no star");

    private static void Enter(PlayView view, string star) =>
        view.Get<SignalBus>().Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = star });

    private static void BuildStar(PlayView view)
    {
        var (signals, structures) = (view.Get<SignalBus>(), view.Get<StructureManager>());
        if (FindSite(view) is null && view.Get<StarburstRegionManager>().GetDataFromSave().FirstOrDefault(IsWaiting) is { } region)
            view.Get<SpaceShortcuts>().SetUp(region);

        var site = FindSite(view) ?? throw new PlayException("there is no site for a star");
        var price = structures.GetStructureResources(site.StructureType)
            .ToDictionary(static cost => cost.Key, cost => cost.Value - site.Resources.GetValueOrDefault(cost.Key));
        signals.Fire(ResourcesSignal.Add(price));
        signals.Fire(new StructureResourcesUpdateSignal
        {
            UID = site.UID,
            ParentUID = site.ParentUID,
            StructureGroupType = StructureGroupTypeEnum.Star,
            Resources = price,
        });
    }

    private static bool IsWaiting(StarburstRegionData region) => region.StarburstRegionState == StarburstRegionStateEnum.Center;

    private static StructureData? FindSite(PlayView view) =>
        view.Get<StructureManager>().GetDataFromSave().Find(site => !site.IsBuilt && view.Get<StarSites>().IsStar(site.StructureType));

    private static void AgeStar(PlayView view)
    {
        var star = Newest(view.Get<StarMediator>());
        if (view.Get<TimeManager>().GetTimeDataByGUID(star.StarUID) is { } timer)
            view.Get<SignalBus>().Fire(new SpeedUpTimeSignal { Guid = star.StarUID, Id = timer.CompletedActionType });
    }
}
