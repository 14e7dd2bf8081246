namespace Quenvell.Game;

/// <summary>Knows whether the player can listen to something new, or is busy.</summary>
internal sealed class PlayerAttention(
    PlayerFreedom freedom, ConversationInput conversation, OpenBillboards billboards, PlayerFlight flight,
    PlayerPace pace, GameECSViewsManager views, SignalBus signalBus, Lifetime lifetime, GameTime time) : IInitializable
{
    private const double SecondsToRest = 0.3;

    /// <summary>Seconds from a delivery until the paid building starts to appear, and a little more.</summary>
    private const double SecondsToBuild = 3;

    private InputMapEnum _map;
    private double _broughtAt = double.NegativeInfinity;
    private bool _isInPod;

    /// <summary>
    /// Whether the player can be interrupted. They are busy while they read, listen, claim, build, fall, travel or play, and for a while after the ending.
    /// </summary>
    public bool IsFree =>
        _map == InputMapEnum.Game && freedom.CanGo && !conversation.IsTalking
        && time.Elapsed - _broughtAt >= SecondsToBuild;

    /// <summary>Whether the player is at a building, field or star with an open billboard, or in the med pod, which has none.</summary>
    public bool IsAtSomething => _isInPod || (billboards.AreAnyOpen && !IsAtSingularity);

    /// <summary>Whether something is offered to the player for a short time, so that nothing else should need an answer.</summary>
    public bool HasOffer { get; set; }

    /// <summary>Whether the player steers, or still glides afterwards.</summary>
    public bool IsFlying => SecondsAtRest < SecondsToRest;

    /// <summary>Seconds since the player last steered or moved fast.</summary>
    public double SecondsAtRest => Math.Min(flight.SecondsAtRest, pace.SecondsSlow);

    public void Initialize()
    {
        signalBus.Subscribe<ChangeInputMapSignal>(signal => _map = signal.InputMap, lifetime);
        signalBus.Subscribe<StructureResourcesUpdateSignal>(() => _broughtAt = time.Elapsed, lifetime);
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
    }

    /// <summary>The player passes the singularity all the time, so its billboard doesn't count. In space there is a star in its place.</summary>
    private bool IsAtSingularity => !views.IsInSpace && billboards.IsAnyAbout(Vector3.Zero, MissionPlace.SingularityRadius);

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType == GameEntityTypeEnum.HealingStructure)
            _isInPod = signal.HasEntered;
    }
}
