namespace Quenvell.Game;

/// <summary>The timers that end the stages of stars.</summary>
public sealed class StarTimers(
    TimeManager timers, TutorialManager tutorials, SpaceMediator space, WindowsModel windows, FeatureScenes scenes, HighlightModel highlight,
    SignalBus signalBus)
{
    private const double SecondsToExplosion = 1;
    private const double SecondsToCore = 1;

    private static readonly CompletedActionTypeEnum[] All =
        [CompletedActionTypeEnum.StarBuild, CompletedActionTypeEnum.StarMaxLife, CompletedActionTypeEnum.StarExplosion, CompletedActionTypeEnum.StarCoreSpawn];

    /// <summary>The first star doesn't end until the player has learned what happens then.</summary>
    public bool MayStarsEnd => tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial);

    /// <summary>Whether the player is in the star's system, but something hides or darkens it. The explosion then waits, since it happens only once.</summary>
    public bool IsOverlooked(StarData star) => (windows.HidesWorld || scenes.AreShown || highlight.IsOn) && space.ShownStar == star;

    public bool IsHeld(StarData star) => Find(star) is { IsStopped: true };

    /// <summary>Starts the timer for the current state of a star, unless it is running. This also replaces timers that were lost.</summary>
    public void Continue(StarData star)
    {
        var (timer, seconds) = star.CurrentStarState switch
        {
            StarStateEnum.Build => (CompletedActionTypeEnum.StarBuild, star.BuildTime),
            StarStateEnum.Life => (CompletedActionTypeEnum.StarMaxLife, star.MaxLifeTime),
            StarStateEnum.Explosion => (CompletedActionTypeEnum.StarCoreSpawn, SecondsToCore),
            _ => default,
        };
        if (timer == CompletedActionTypeEnum.None || Find(star) is not null) return;
        Begin(star, timer, seconds);
        if (timer == CompletedActionTypeEnum.StarMaxLife && !MayStarsEnd) Hold(star, isHeld: true);
    }

    /// <summary>Starts the last moments before the explosion.</summary>
    public void BeginExplosion(StarData star) => Begin(star, CompletedActionTypeEnum.StarExplosion, SecondsToExplosion);

    /// <summary>Starts the timer of a star that was held, with its full duration.</summary>
    public void Release(StarData star) => Hold(star, isHeld: false);

    public void Remove(StarData star)
    {
        foreach (var timer in All) signalBus.Fire(new RemoveTimeSignal { GUID = star.StarUID, CompletedActionTypeID = timer });
    }

    /// <summary>Ignores the timer of a region that has grown around the star, since both have the same id.</summary>
    private TimeData? Find(StarData star)
    {
        for (var i = 0; i < timers.TimeDataList.Count; i++)
            if (timers.TimeDataList[i] is var timer && timer.GUID == star.StarUID && All.Contains(timer.CompletedActionType)) return timer;

        return null;
    }

    private void Begin(StarData star, CompletedActionTypeEnum timer, double seconds) =>
        signalBus.Fire(new RegisterTimeSignal { UID = star.StarUID, Id = timer, Duration = seconds });

    private void Hold(StarData star, bool isHeld) =>
        signalBus.Fire(new StopTimeSignal { Guid = star.StarUID, IsStopped = isHeld, ResetTimestampEnd = true });
}
