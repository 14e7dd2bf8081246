namespace Quenvell.Game;

/// <summary>Once space is open, lets players who are led home with their load fly on to their goal, but not to gather the next load.</summary>
public sealed class FlightAfterUnloading(
    GuidedWay way, StoryMilestones milestones, CameraModel camera, GameTime time, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    /// <summary>A player who does something else at home for this long stays there.</summary>
    private const double SecondsToGoOn = 4;

    private bool _isBringingLoad;
    private double? _unloadedAt;

    public void Initialize()
    {
        camera.WhenPlayerMoves(() => (_isBringingLoad, _unloadedAt) = (false, null), lifetime);
        signalBus.Subscribe<PlayerStorageUnloadSignal>(() => _unloadedAt = _isBringingLoad ? time.Elapsed : null, lifetime);
    }

    /// <summary>Must be called when a guided flight begins.</summary>
    public void Prepare(in WayGoal goal) => _isBringingLoad = milestones.IsSpaceOpen && goal is { IsStop: true, Leave: null };

    /// <summary>Asks for the way to the next goal as soon as there is one. Returns whether the unloading is dealt with now.</summary>
    public bool TryAsk()
    {
        if (_unloadedAt is not { } unloaded || camera.InvokeFlightGoal() is not null || way.Goal is not { IsStop: false } next) return false;
        (_isBringingLoad, _unloadedAt) = (false, null);
        if (!next.IsGathered && time.Elapsed - unloaded < SecondsToGoOn) way.Ask();
        return true;
    }
}
