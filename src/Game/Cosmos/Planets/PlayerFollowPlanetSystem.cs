namespace Quenvell.Game;

/// <summary>Knows which planet the player is near. While they don't steer, the planet takes them along.</summary>
public sealed class PlayerFollowPlanetSystem(
    PlanetMediator planets, PlanetZoom zoom, PlayerFlight flight, CameraModel camera, PlayerHolds holds, SignalBus signalBus, GameTime time, Lifetime lifetime)
    : IInitializable, ITickable
{
    private const float SecondsToPlanet = 0.5f;

    /// <summary>How far the pilot flies behind the middle of the planet, in radii of the planet.</summary>
    private const float Behind = 0.5f;

    /// <summary>Seconds until the camera has arrived in a solar system.</summary>
    private const double SecondsToArrive = 1;

    private Vector3? _lastPlace; // Where the planet that takes the player along was in the last tick.
    private double _shownAt = double.PositiveInfinity;

    /// <summary>Id of the planet that the player is near, or empty.</summary>
    public string PlanetUID { get; private set; } = "";

    /// <summary>Planets don't notice the player while the camera is still on its way into the solar system.</summary>
    private bool HasArrived => time.Elapsed - _shownAt >= SecondsToArrive;

    private bool CanFollow => PlanetUID.Length > 0 && HasArrived && !flight.IsMoving && !holds.IsHeld(PlayerHoldEnum.Camera);

    public void Initialize()
    {
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        signalBus.Subscribe<SpaceActivateLayerSignal>(OnSpaceView, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(Leave, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(Leave, lifetime); // The camera takes the pilot home.
    }

    public void Tick()
    {
        if (time.IsPaused) return;
        if (CanFollow && planets.GetCurrentPlanetPosition(PlanetUID) is { } place) Follow(place);
        else Release();
        if (PlanetUID.Length == 0 && flight.IsMoving) zoom.GoBack();
    }

    private void Follow(Vector3 place)
    {
        zoom.ComeNear();
        if (_lastPlace is { } last && planets.GetDataFromSave(PlanetUID) is { } planet && planets.GetCategory(planet) is { } size)
            signalBus.Fire(new ModifyPlayerCharacterMonoMovement(ClearMovementOffset: false, (last - place).Direction() * (Behind * size.Radius)));
        _lastPlace = place;
        camera.InvokeSetCameraPosition(place, SecondsToPlanet);
    }

    private void Release()
    {
        if (_lastPlace is null) return;
        _lastPlace = null;
        signalBus.Fire(new ModifyPlayerCharacterMonoMovement(ClearMovementOffset: true, null));
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != GameEntityTypeEnum.Planet) return;
        if (signal.HasEntered) PlanetUID = signal.UID;
        else if (signal.UID == PlanetUID) PlanetUID = "";
    }

    private void OnSpaceView(SpaceActivateLayerSignal signal)
    {
        Leave();
        if (signal.SpaceViewToShow == SpaceViewTypeEnum.SolarSystem) _shownAt = time.Elapsed;
    }

    private void Leave()
    {
        PlanetUID = "";
        _shownAt = double.PositiveInfinity;
        zoom.Reset();
        Release();
    }
}
