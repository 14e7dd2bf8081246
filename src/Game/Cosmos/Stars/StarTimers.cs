namespace Quenvell.Game;

/// <summary>The timers that end the stages of stars.</summary>
public sealed class StarTimers(
    TimeManager timers, TutorialManager tutorials, SpaceMediator space, WindowsModel windows, FeatureScenes scenes, SignalBus signalBus)
{
    private const double SecondsToExplosion = 1;
    private const double SecondsToCore = 1;

    private static readonly CompletedActionTypeEnum[] All =
        [CompletedActionTypeEnum.StarBuild, CompletedActionTypeEnum.StarMaxLife, CompletedActionTypeEnum.StarExplosion, CompletedActionTypeEnum.StarCoreSpawn];

    /// <summary>The first star waits until the player has learned what the end of its life brings.</summary>
    public bool MayStarsEnd => tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial);

    /// <summary>Nobody should miss how his first star ends.</summary>
    public bool IsFirstEnd => !tutorials.IsTutorialDone(TutorialTypeEnum.StarCoreTutorial);

    /// <summary>The player is beside it, but looks at something else. It explodes only once.</summary>
    public bool IsOverlooked(StarData star) => space.GetCurrentSolarSystem() == star.StarUID && (windows.CoversWorld || scenes.AreShown);

    public bool IsHeld(StarData star) => Find(star) is { IsStopped: true };

    /// <summary>Until it leaves its core by itself. Null if it has done so, is held, or will be.</summary>
    public double? SecondsToEnd(StarData star) => MayStarsEnd && Find(star) is { IsStopped: false } timer
        ? Math.Max(1, timer.TimestampEnd - timers.GetDateTimeNowInSeconds) + (star.CurrentStarState == StarStateEnum.Build ? star.MaxLifeTime : 0)
        : null;

    /// <summary>Lets the stage of a star end in time, unless it does so already. No star stands still because a timer was lost.</summary>
    /// <param name="star">In the stage that it has entered.</param>
    /// <param name="since">When it began, if nobody played then.</param>
    public void Continue(StarData star, double? since = null)
    {
        var (timer, seconds) = star.CurrentStarState switch
        {
            StarStateEnum.Build => (CompletedActionTypeEnum.StarBuild, star.BuildTime),
            StarStateEnum.Life => (CompletedActionTypeEnum.StarMaxLife, star.MaxLifeTime),
            StarStateEnum.Explosion => (CompletedActionTypeEnum.StarCoreSpawn, SecondsToCore),
            _ => default,
        };
        if (timer == CompletedActionTypeEnum.None || Find(star) is not null) return;
        Begin(star, timer, seconds, since);
        if (timer == CompletedActionTypeEnum.StarMaxLife && !MayStarsEnd) Hold(star, isHeld: true);
    }

    /// <summary>Its last moments.</summary>
    public void BeginExplosion(StarData star) => Begin(star, CompletedActionTypeEnum.StarExplosion, SecondsToExplosion);

    /// <summary>The stage that was held begins anew.</summary>
    public void Release(StarData star) => Hold(star, isHeld: false);

    public void Remove(StarData star)
    {
        foreach (var timer in All) signalBus.Fire(new RemoveTimeSignal { GUID = star.StarUID, CompletedActionTypeID = timer });
    }

    /// <summary>The region that has grown around it works under the same name.</summary>
    private TimeData? Find(StarData star)
    {
        foreach (var timer in timers.TimeDataList) if (timer.GUID == star.StarUID && All.Contains(timer.CompletedActionType)) return timer;
        return null;
    }

    private void Begin(StarData star, CompletedActionTypeEnum timer, double seconds, double? since = null) =>
        signalBus.Fire(new RegisterTimeSignal { UID = star.StarUID, Id = timer, Duration = seconds, Since = since });

    private void Hold(StarData star, bool isHeld) =>
        signalBus.Fire(new StopTimeSignal { Guid = star.StarUID, IsStopped = isHeld, ResetTimestampEnd = true });
}
