namespace Quenvell.Game;

/// <summary>Whether the player has an ear for something new, or is busy.</summary>
internal sealed class PlayerAttention(
    PlayerFreedom freedom, ConversationInput conversation, OpenBillboards billboards, HudParts hud, CameraModel camera, PlayerPace pace,
    GameECSViewsManager views, SignalBus signalBus, Lifetime lifetime, GameTime time) : IInitializable
{
    private const double SecondsToRest = 0.3;

    /// <summary>From a delivery until a building that it has paid begins to unfold, and some more.</summary>
    private const double SecondsToBuild = 3;

    private InputMapEnum _map;
    private double _steeredAt = double.NegativeInfinity;
    private double _broughtAt = double.NegativeInfinity;
    private bool _isFlown;
    private bool _isInPod;

    /// <summary>Nobody is interrupted while he reads, listens, claims, builds, falls, travels, plays or looks into the menu, which hides billboards.</summary>
    public bool IsFree =>
        _map == InputMapEnum.Game && !_isFlown && freedom.CanGo && hud.Drawer is null && !conversation.IsTalking && time.Elapsed - _broughtAt >= SecondsToBuild;

    /// <summary>A building, a field or a star is open to him, or the med pod, which needs no billboard.</summary>
    public bool IsAtSomething => _isInPod || (billboards.AreAnyOpen && !IsAtSingularity);

    /// <summary>He steers, or glides on after that.</summary>
    public bool IsFlying => SecondsAtRest < SecondsToRest;

    /// <summary>Since he has steered, and has come to a stop after that.</summary>
    public double SecondsAtRest => Math.Min(time.Elapsed - _steeredAt, pace.SecondsSlow);

    public void Initialize()
    {
        signalBus.Subscribe<ChangeInputMapSignal>(signal => _map = signal.InputMap, lifetime);
        signalBus.Subscribe<StructureResourcesUpdateSignal>(() => _broughtAt = time.Elapsed, lifetime);
        signalBus.Subscribe<CameraPositionFinishSignal>(OnArrival, lifetime);
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        camera.FlyPerformed += _ => _isFlown = true;
        camera.Steered += OnSteer;
    }

    /// <summary>Where he comes by all the time. In space the first star shines in its place.</summary>
    private bool IsAtSingularity => views.CurrentLayerType != LayerTypeEnum.Space && billboards.TellOf(Vector3.Zero, MissionPlace.SingularityRadius);

    private void OnArrival()
    {
        if (_isFlown) OnSteer(); // So he has, in a way.
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType == GameEntityTypeEnum.HealingStructure)
            _isInPod = signal.DetectionActionType == GameEntityProximityDetectionActionTypeEnum.Enter;
    }

    private void OnSteer() => (_steeredAt, _isFlown) = (time.Elapsed, false);
}
