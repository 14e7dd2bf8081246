namespace Quenvell.Game;

/// <summary>
/// Knows whether the player has time for a lesson about a new button: after a pause, and not soon after they have come back to the game.
/// </summary>
internal sealed class TimeToLearn(PlayerAttention player, GuidedWay way, TimeManager timers, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : IInitializable
{
    /// <summary>A player who stands still for this long isn't on the way anywhere, even if they read or claim something meanwhile.</summary>
    private const double SecondsToPause = 3;

    /// <summary>Time after something else that the player has seen, claimed or bought. If they fly on within this time, they have other plans.</summary>
    private const double SecondsToSettle = 6;

    /// <summary>Time after loading or an absence in which players do what they came back for.</summary>
    private const double SecondsToResume = 30;

    private double _busyAt = double.NegativeInfinity;

    /// <summary>When the player was first free after loading or an absence, or null if they haven't been yet.</summary>
    private double? _backAt;

    public bool IsNow =>
        time.Elapsed - _backAt >= SecondsToResume && !player.IsAtSomething && player.SecondsAtRest >= SecondsToPause
        && time.Elapsed - _busyAt >= SecondsToSettle && !IsInHurry && !CanBuild;

    /// <summary>Whether the player has bought or borrowed something for a few minutes, which would run out during the lesson.</summary>
    private bool IsInHurry =>
        timers.TimeDataList.Any(static timer => timer.CompletedActionType is CompletedActionTypeEnum.Boost or CompletedActionTypeEnum.EquipmentItem);

    /// <summary>Whether the player has all that their next building costs, and is about to fly there.</summary>
    private bool CanBuild => way.Goal is { Site: not null };

    public void Initialize() => signalBus.Subscribe<GamePauseSignal>(() => _backAt = null, lifetime);

    /// <summary>Must be called regularly.</summary>
    public void Note(bool isPlayerFree)
    {
        if (isPlayerFree) _backAt ??= time.Elapsed;
        else _busyAt = time.Elapsed;
    }
}
