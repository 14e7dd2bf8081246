namespace Quenvell.Game;

/// <summary>Moves the point that the camera follows, by the player's steering or by a feature's wish, and puts the camera into its states.</summary>
public sealed class GameCameraMovement : SceneComponent
{
    private const float UnitsPerSecond = 80;
    private const float LeastMove = 0.001f;

    private GameCameraSettings _settings = null!;
    private FlyingMediator _flying = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private GameTime _time = null!;
    private ILogger<GameCameraMovement> _logger = null!;
    private Camera _camera = null!;
    private CameraRig _rig = null!;
    private CameraZoom _zoom = null!;
    private GameCameraStateTypeConfiguration _state = null!;
    private GameCameraStateTypeEnum _previousState;
    private float _glide;
    private float _reach;
    private int _journey;
    private bool _isLed;
    private bool _isQuiet;

    public ZoomBoundaries ActiveZoomBoundaries => _state.ZoomBoundaries;

    /// <summary>Where the camera is going; it stays within reach of the world's middle when the player steers.</summary>
    public Vector3 FollowPosition => _rig.Target;

    /// <summary>The point of the ground in the middle of the picture.</summary>
    public Vector3 CenterPosition => _rig.Centre;

    public void Init(
        GameCameraSettings settings, FlyingMediator flying, SignalBus signalBus, Tweens tweens, GameTime time, ILogger<GameCameraMovement> logger) =>
        (_settings, _flying, _signalBus, _tweens, _time, _logger) = (settings, flying, signalBus, tweens, time, logger);

    /// <summary>One tick of steering, with a direction of up to <see cref="CameraModel.FullStick"/>.</summary>
    public void JoystickMove(Vector2 direction)
    {
        if (direction == Vector2.Zero) return;
        var speed = UnitsPerSecond * _state.FingerSwipeSpeed * _flying.GetSpeed();
        var step = (Flat(_camera.View.Forward) * direction.Y + Flat(_camera.View.Right) * direction.X) / CameraModel.FullStick;
        EndJourney();
        _rig.Target = Restrict(_rig.Target + step * speed * _time.Delta);
    }

    /// <summary>Leads the view somewhere, softly at the end. The ground is filled on the way or only there.</summary>
    public void SetCameraPosition(Vector3 position, float duration, bool updateTiles)
    {
        EndJourney();
        var journey = _journey;
        (_isLed, _isQuiet) = (true, !updateTiles);
        (_rig.Target, _rig.HalfLife) = (_rig.Centre, 0);
        _tweens.Value(_rig.Centre, position, duration, Lead, Object.Lifetime).WhenDone(Arrive);

        void Lead(Vector3 place)
        {
            if (journey != _journey) return;
            _rig.Target = place;
            if (duration <= 0) _rig.Jump();
        }

        void Arrive()
        {
            if (journey == _journey) EndJourney();
            if (updateTiles) _signalBus.Fire<CameraPositionFinishSignal>();
            else SendJoystickMove(_rig.Target);
        }
    }

    public void Zoom(ZoomSignal signal) => _zoom.Start(signal.EndValue, signal.Duration);

    protected override void Created()
    {
        var initializer = Object.Get<CameraInitializer>()!;
        (_camera, _rig) = (initializer.MainCamera, initializer.VirtualCamera);
        _zoom = new CameraZoom(_rig, _tweens, _signalBus, Object.Lifetime);
        _glide = _rig.HalfLife;
        _previousState = _settings.StartState;
        _state = Find(_settings.StartState) ?? throw new ContentException("The game camera has no configuration for its first state.");
        foreach (var state in Enum.GetValues<GameCameraStateTypeEnum>()) if (state >= 0) Find(state);
        (_rig.Pitch, _camera.FieldOfView, _rig.Target) = (_state.Pitch, _state.FieldOfView, Object.WorldPosition);
        _zoom.Set(_state.ZoomBoundaries.DefaultZoomValue);
        _rig.Jump();
        _signalBus.Subscribe<ChangeGameCameraStateTypeSignal>(OnChangeState, Object.Lifetime);
        _signalBus.Subscribe<ModifyPlayableAreaSignal>(OnModifyPlayableArea, Object.Lifetime);
        _signalBus.Subscribe<ResetTutorialCameraZoomAfterCameraMovementToTargetSignal>(OnResetZoom, Object.Lifetime);
    }

    protected override void LateUpdated()
    {
        var before = _rig.Centre;
        _rig.Tick(_time.Delta);
        if (!_isQuiet && Vector3.Distance(before, _rig.Centre) > LeastMove) SendJoystickMove(_rig.Centre);
        if (!_isLed) (_rig.HalfLife, _isQuiet) = (_glide, false);
    }

    private static Vector3 Flat(Vector3 direction) => (direction with { Y = 0 }).Direction();

    private void OnChangeState(ChangeGameCameraStateTypeSignal signal)
    {
        var wanted = signal.NewState == GameCameraStateTypeEnum.ResetToPreviousState ? _previousState : signal.NewState;
        _logger.LogInformation("Changing state from ({Active}) to ({Requested}).", _state.ActiveStateType, signal.NewState);
        if (Find(wanted) is not { } state) return;
        (_previousState, _state) = (_state.ActiveStateType, state);
        if (!signal.ForceZoomChange) return;
        _signalBus.Fire(new ZoomSignal
        {
            StartValue = _rig.Distance,
            EndValue = state.ZoomBoundaries.DefaultZoomValue + signal.CameraDistanceOffset,
            Duration = signal.ChangeDuration,
        });
        _tweens.Value(new Vector2(_rig.Pitch, _camera.FieldOfView), new Vector2(state.Pitch, state.FieldOfView), signal.ChangeDuration, Tilt, Object.Lifetime);

        void Tilt(Vector2 view)
        {
            if (_state == state) (_rig.Pitch, _camera.FieldOfView) = (view.X, view.Y);
        }
    }

    private void OnModifyPlayableArea(ModifyPlayableAreaSignal signal) => _reach = signal.CameraRestrictionMaxDistance;

    private void OnResetZoom(ResetTutorialCameraZoomAfterCameraMovementToTargetSignal signal) =>
        _zoom.Set(_state.ZoomBoundaries.DefaultZoomValue + signal.Offset);

    private GameCameraStateTypeConfiguration? Find(GameCameraStateTypeEnum type)
    {
        var found = _settings.States.Find(state => state.ActiveStateType == type);
        if (found is null) _logger.LogError("The game camera has no configuration for {State}.", type);
        return found;
    }

    private Vector3 Restrict(Vector3 position) => position.AtMost(_reach);

    /// <summary>Whoever moves the camera last has it.</summary>
    private void EndJourney()
    {
        _journey++;
        _isLed = false;
    }

    private void SendJoystickMove(Vector3 centre) => _signalBus.Fire(new JoystickMoveSignal { CameraCenterPosition = centre });
}
