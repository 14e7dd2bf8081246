namespace Quenvell.Game;

/// <summary>
/// Knows which planet the player is near. While they don't steer, the planet takes them along. If they steer away but stop close by, they drift along at that
/// distance.
/// </summary>
public sealed class PlayerFollowPlanetSystem(
    PlanetMediator planets, PlanetZoom zoom, PlayerFlight flight, CameraModel camera, PlayerHolds holds, SignalBus signalBus,
    GameTime time, Lifetime lifetime) : IInitializable, ITickable
{
    private const float SecondsToPlanet = 0.5f;

    private const float OwnSize = 16;

    /// <summary>A player who has steered this far from the planet's surface has left it.</summary>
    private const float Leaving = 20;

    /// <summary>Seconds until the camera has arrived in a solar system.</summary>
    private const double SecondsToArrive = 1;

    private Vector3? _lastPlace; // Where the planet that takes the player along was in the last tick.
    private string? _steeredFrom; // The planet that took the player along when they began to steer. Null while they don't steer.
    private string _left = "";
    private Vector3 _aside; // Offset from the planet that the player has left to where they stopped steering.
    private double _shownAt = double.PositiveInfinity;

    /// <summary>Id of the planet that the player is near, or empty.</summary>
    public string PlanetUID { get; private set; } = "";

    /// <summary>Planets don't notice the player while the camera is still on its way into the solar system.</summary>
    public bool HasArrived => time.Elapsed - _shownAt >= SecondsToArrive;

    /// <summary>Whether the camera still moves towards the planet that takes the player along.</summary>
    public bool IsLookingCloser => _lastPlace is not null && zoom.IsBusy;

    /// <summary>How far to the left or right of the planet's centre the player flies while the planet takes them along, otherwise 0.</summary>
    public float Beside => _lastPlace is null ? 0 : RadiusOf(PlanetUID) + OwnSize;

    private bool CanFollow => PlanetUID.Length > 0 && HasArrived && !flight.IsMoving && !holds.IsHeld(PlayerHoldEnum.Camera);

    public void Initialize()
    {
        signalBus.Subscribe<OnStartFollowPlanetSignal>(OnSteer, lifetime);
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        signalBus.Subscribe<SpaceActivateLayerSignal>(OnSpaceView, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(Leave, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(Leave, lifetime); // The camera takes the pilot home.
        camera.JoystickCancelled += OnLetGo;
    }

    public void Tick()
    {
        if (time.IsPaused) return;
        var place = CanFollow ? planets.GetCurrentPlanetPosition(PlanetUID) : null;
        if (place is { } there && PlanetUID != _left) Follow(there);
        else Release();
        if (place is { } near && PlanetUID == _left) camera.InvokeSetCameraPosition(near + _aside, SecondsToPlanet);
        if (PlanetUID.Length == 0 && flight.IsMoving) zoom.GoBack();
    }

    /// <summary>
    /// Returns the direction in which the player flies beside the planet. If the planet and its towers would hide them behind it, this is to one side.
    /// </summary>
    private static Vector3 InSight(Vector3 wake) =>
        Vector3.Dot(wake, CameraGround.Ahead) > 0 ? CameraGround.Right * MathF.CopySign(1, Vector3.Dot(wake, CameraGround.Right)) : wake;

    private float RadiusOf(string uid) => planets.GetDataFromSave(uid) is { } planet ? planets.GetCategory(planet)?.Radius ?? 0 : 0;

    private void Follow(Vector3 place)
    {
        zoom.ComeNear();
        if (_lastPlace is { } last)
        {
            // The player flies behind the moving planet and covers nothing of it.
            var behind = InSight((last - place).Direction()) * (RadiusOf(PlanetUID) + OwnSize);
            signalBus.Fire(new ModifyPlayerCharacterMonoMovement(ClearMovementOffset: false, behind));
        }
        else
        {
            zoom.Settle();
        }

        _lastPlace = place;
        camera.InvokeSetCameraPosition(place, SecondsToPlanet);
    }

    private void Release()
    {
        if (_lastPlace is null) return;
        _lastPlace = null;
        signalBus.Fire(new ModifyPlayerCharacterMonoMovement(ClearMovementOffset: true, null));
    }

    private void OnSteer() => _steeredFrom = _lastPlace is null ? "" : PlanetUID;

    private void OnLetGo()
    {
        if (_steeredFrom is not { } planet) return;
        _steeredFrom = null;
        _left = "";
        if (planet.Length == 0 || planet != PlanetUID) return;
        if (camera.InvokeCameraFollowPositionRequested() is not { } here || planets.GetCurrentPlanetPosition(planet) is not { } place) return;
        _aside = (here - place).Flat();
        if (_aside.Length() > RadiusOf(planet) + Leaving) _left = planet;
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != GameEntityTypeEnum.Planet) return;
        if (signal.HasEntered) PlanetUID = signal.UID;
        else if (signal.UID == PlanetUID) PlanetUID = _left = "";
    }

    private void OnSpaceView(SpaceActivateLayerSignal signal)
    {
        Leave();
        if (signal.SpaceViewToShow != SpaceViewTypeEnum.SolarSystem) return;
        _shownAt = time.Elapsed;
    }

    private void Leave()
    {
        PlanetUID = _left = "";
        _shownAt = double.PositiveInfinity;
        zoom.Reset();
        Release();
    }
}
