namespace Quenvell.Game;

/// <summary>
/// Knows whether the player has time for a lesson about a new button: while they are idle, and not soon after another such lesson or after they have come back
/// to the game.
/// </summary>
internal sealed class TimeToLearn(
    PlayerAttention player, UnaskedShows shows, CameraManager camera, GuidedWay way, TimeManager timers, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : IInitializable
{
    /// <summary>A player who stands still and presses nothing for this long isn't about to do anything.</summary>
    private const double SecondsToPause = 4;

    /// <summary>Time from one such lesson to the next. Several may be due at once.</summary>
    private const double SecondsBetweenLessons = 5 * TimeUtils.SecondsInMinute;

    /// <summary>Time after something else that the player has seen, claimed or bought. If they fly on within this time, they have other plans.</summary>
    private const double SecondsToSettle = 6;

    /// <summary>Time after loading or an absence in which players do what they came back for.</summary>
    private const double SecondsToResume = 30;

    private double _busyAt = double.NegativeInfinity;
    private double _taughtAt = double.NegativeInfinity;

    /// <summary>When the player was first free after loading or an absence, or null if they haven't been yet.</summary>
    private double? _backAt;

    public bool IsNow =>
        time.Elapsed - _backAt >= SecondsToResume && time.Elapsed - _taughtAt >= SecondsBetweenLessons && time.Elapsed - _busyAt >= SecondsToSettle
        && IsIdle && !IsInHurry && !CanBuild;

    /// <summary>A player who looks at the world from far away isn't idle.</summary>
    private bool IsIdle =>
        !player.IsAtSomething && Math.Min(player.SecondsAtRest, shows.SecondsIdle) >= SecondsToPause && !camera.IsFarAway;

    /// <summary>Whether the player has bought or borrowed something for a few minutes, which would run out during the lesson.</summary>
    private bool IsInHurry =>
        timers.TimeDataList.Any(static timer => timer.CompletedActionType is CompletedActionTypeEnum.Boost or CompletedActionTypeEnum.EquipmentItem);

    /// <summary>Whether the player has all that their next building costs, and is about to fly there.</summary>
    private bool CanBuild => way.Goal is { Site: not null };

    public void Initialize() => signalBus.Subscribe<GamePauseSignal>(() => _backAt = null, lifetime);

    /// <summary>Must be called regularly.</summary>
    /// <param name="isTaught">Whether a lesson about a new button is running.</param>
    public void Note(bool isPlayerFree, bool isTaught)
    {
        if (isTaught) _taughtAt = time.Elapsed;
        if (isPlayerFree) _backAt ??= time.Elapsed;
        else _busyAt = time.Elapsed;
    }
}
