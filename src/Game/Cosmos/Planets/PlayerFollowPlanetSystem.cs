namespace Quenvell.Game;

/// <summary>
/// Near a planet, moves the camera closer and takes the player along while they don't steer. If they steer away but stop close by, they drift along at that
/// distance. The camera comes closer still to show a great celebration.
/// </summary>
public sealed class PlayerFollowPlanetSystem(
    PlanetMediator planets, PlanetManager records, SystemSight sight, Celebrations celebrations, CameraManager cameras, CameraModel camera, PlayerHolds holds,
    SignalBus signalBus, GameTime time, Lifetime lifetime) : IInitializable, ITickable
{
    private const float Nearer = 160, AtCelebration = 330, AtNewRing = 430;

    /// <summary>How far a city or a metropolis moves down the picture to make room for the golden letters, in radii of its planet.</summary>
    private const float UnderLetters = 0.8f;

    private const float ZoomSeconds = 0.5f, ZoomSecondsFromAfar = 1, SlowZoomSeconds = 1.6f;
    private const float SecondsToPlanet = 0.5f;

    /// <summary>Seconds until the planet stands still on the screen.</summary>
    private const float SecondsToSettle = 1;

    private const float OwnSize = 16;

    /// <summary>A player who has steered this far from the planet's surface has left it.</summary>
    private const float Leaving = 20;

    /// <summary>Seconds until the camera has arrived in a solar system.</summary>
    private const double SecondsToArrive = 1;

    private Vector3? _lastPlace;
    private bool _isSteering;
    private bool _isFlying;
    private float _nearness;
    private float _farther; // Additional distance of the camera in this solar system when no planet is near.
    private string _followed = "";
    private string _left = "";
    private Vector3 _aside; // Offset from the planet that the player has left to where they stopped steering.
    private double _shownAt = double.PositiveInfinity;
    private double _steadyFrom;

    /// <summary>Id of the planet that the player is near, or empty.</summary>
    public string PlanetUID { get; private set; } = "";

    /// <summary>Planets don't notice the player while the camera is still on its way into the solar system.</summary>
    public bool HasArrived => time.Elapsed - _shownAt >= SecondsToArrive;

    /// <summary>Whether the camera still moves towards the planet that takes the player along, or shows a celebration there.</summary>
    public bool IsLookingCloser => _lastPlace is not null && (time.Elapsed < _steadyFrom || celebrations.IsWorthSeeing(PlanetUID));

    /// <summary>How far to the left or right of the planet's centre the player flies while the planet takes them along, otherwise 0.</summary>
    public float Beside => _lastPlace is null ? 0 : RadiusOf(PlanetUID) + OwnSize;

    /// <summary>Whether the player steers, or flies to another place.</summary>
    public bool IsMoving => _isSteering || _isFlying;

    private float UsualZoomSeconds => _farther > 0 ? ZoomSecondsFromAfar : ZoomSeconds;

    private bool CanFollow => PlanetUID.Length > 0 && HasArrived && !IsMoving && !holds.IsHeld(PlayerHoldEnum.Camera);

    public void Initialize()
    {
        signalBus.Subscribe<OnStartFollowPlanetSignal>(OnSteer, lifetime);
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        signalBus.Subscribe<SpaceActivateLayerSignal>(OnSpaceView, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(Leave, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(Leave, lifetime); // The camera takes the pilot home.
        camera.JoystickCancelled += OnLetGo;
        camera.FlyPerformed += _ => (_isFlying, _left) = (true, "");
        signalBus.Subscribe<CameraPositionFinishSignal>(() => _isFlying = false, lifetime);
    }

    public void Tick()
    {
        if (time.IsPaused) return;
        var place = CanFollow ? planets.GetCurrentPlanetPosition(PlanetUID) : null;
        if (place is { } there && PlanetUID != _left) Follow(there);
        else Release();
        if (place is { } near && PlanetUID == _left) camera.InvokeSetCameraPosition(near + _aside, SecondsToPlanet);
        if (_nearness > 0 && PlanetUID.Length == 0 && IsMoving) ComeNear(0, UsualZoomSeconds);
    }

    private void OnSteer()
    {
        _isSteering = true;
        _isFlying = false;
        _followed = _lastPlace is null ? "" : PlanetUID;
    }

    private void OnLetGo()
    {
        if (!_isSteering) return;
        _isSteering = false;
        _left = "";
        if (PlanetUID.Length == 0 || PlanetUID != _followed || camera.InvokeCameraFollowPositionRequested() is not { } here
            || planets.GetCurrentPlanetPosition(PlanetUID) is not { } place)
        {
            return;
        }

        _aside = (here - place).Flat();
        if (_aside.Length() > RadiusOf(PlanetUID) + Leaving) _left = PlanetUID;
    }

    /// <summary>
    /// Returns the direction in which the player flies beside the planet. If the planet and its towers would hide them behind it, this is to one side.
    /// </summary>
    private static Vector3 InSight(Vector3 wake) =>
        Vector3.Dot(wake, CameraGround.Ahead) > 0 ? CameraGround.Right * MathF.CopySign(1, Vector3.Dot(wake, CameraGround.Right)) : wake;

    private float RadiusOf(string uid) => records.GetDataFromSave(uid) is { } planet ? records.GetCategory(planet)?.Radius ?? 0 : 0;

    private void Follow(Vector3 place)
    {
        var nearer = _farther + Nearer;
        var hasNewRing = celebrations.HasNewRing(PlanetUID);
        if (celebrations.IsWorthSeeing(PlanetUID)) ComeNear(_farther + (hasNewRing ? AtNewRing : AtCelebration), SlowZoomSeconds);
        else ComeNear(nearer, _nearness > nearer ? SlowZoomSeconds : UsualZoomSeconds);
        if (_lastPlace is { } last)
        {
            // The player flies behind the moving planet and covers nothing of it.
            var behind = InSight((last - place).Direction()) * (RadiusOf(PlanetUID) + OwnSize);
            signalBus.Fire(new ModifyPlayerCharacterMonoMovement(ClearMovementOffset: false, behind));
        }
        else
        {
            _steadyFrom = Math.Max(_steadyFrom, time.Elapsed + SecondsToSettle);
        }

        _lastPlace = place;
        camera.InvokeSetCameraPosition(hasNewRing ? place + CameraGround.Ahead * (UnderLetters * RadiusOf(PlanetUID)) : place, SecondsToPlanet);
    }

    private void Release()
    {
        if (_lastPlace is null) return;
        _lastPlace = null;
        signalBus.Fire(new ModifyPlayerCharacterMonoMovement(ClearMovementOffset: true, null));
    }

    private void ComeNear(float nearness, float seconds)
    {
        if (nearness == _nearness) return;
        var distance = cameras.CameraDistance;
        var ease = seconds > ZoomSeconds ? Ease.CubicInOut : Ease.Linear;
        signalBus.Fire(new ZoomSignal { StartValue = distance, EndValue = distance + _nearness - nearness, Duration = seconds, Ease = ease });
        _steadyFrom = time.Elapsed + Math.Max(seconds, SecondsToSettle);
        _nearness = nearness;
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
        if (signal.SpaceViewToShow == SpaceViewTypeEnum.SolarSystem)
        {
            _shownAt = time.Elapsed;
            _farther = sight.FindFarther(signal.GUID);
        }
    }

    /// <summary>The next view sets its own camera distance.</summary>
    private void Leave()
    {
        PlanetUID = "";
        _left = "";
        _nearness = 0;
        _isFlying = false;
        _shownAt = double.PositiveInfinity;
        Release();
    }
}
