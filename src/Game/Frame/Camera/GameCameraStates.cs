namespace Quenvell.Game;

/// <summary>Sets the camera's distance, pitch and field of view for each state. Features change the state with a signal.</summary>
public sealed class GameCameraStates : SceneComponent
{
    private const double ScrollZoomDuration = 0.3;

    [Service] private readonly GameCameraSettings _settings = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly ILogger<GameCameraStates> _logger = null!;

    private Camera _camera = null!;
    private CameraRig _rig = null!;
    private CameraZoom _zoom = null!;
    private GameCameraStateTypeEnum _previous;

    public GameCameraStateTypeConfiguration Current { get; private set; } = null!;

    /// <summary>Brings the camera closer by a step of the wheel. A negative value moves it away.</summary>
    public void ScrollZoom(float zoomValue)
    {
        var limits = Current.ZoomBoundaries;
        var distance = _rig.DistanceGoal - Math.Clamp(zoomValue, -1, 1) * Current.MouseZoomSpeed;
        // A feature may hold the camera beyond the limits, for example at a planet. The wheel never moves it against its direction.
        var (nearest, farthest) = (Math.Min(limits.MaxZoomIn, _rig.DistanceGoal), Math.Max(limits.MaxZoomOut, _rig.DistanceGoal));
        _zoom.Move(Math.Clamp(distance, nearest, farthest), ScrollZoomDuration, Ease.QuadOut);
    }

    protected override void Created()
    {
        var initializer = Object.Get<CameraInitializer>()!;
        _camera = initializer.MainCamera;
        _rig = initializer.VirtualCamera;
        _zoom = new CameraZoom(_rig, _tweens, _signalBus, Object.Lifetime);
        _previous = _settings.StartState;
        Current = Find(_settings.StartState) ?? throw new ContentException("The game camera has no configuration for its first state.");
        foreach (var state in Enum.GetValues<GameCameraStateTypeEnum>()) if (state >= 0) Find(state);
        _rig.Pitch = Current.Pitch;
        _camera.FieldOfView = Current.FieldOfView;
        _zoom.Set(Current.ZoomBoundaries.DefaultZoomValue);
        _signalBus.Subscribe<ChangeGameCameraStateTypeSignal>(OnChangeState, Object.Lifetime);
        _signalBus.Subscribe<ResetTutorialCameraZoomAfterCameraMovementToTargetSignal>(OnResetZoom, Object.Lifetime);
        _signalBus.Subscribe<ZoomSignal>(signal => _zoom.Start(signal.EndValue, signal.Duration, signal.Ease), Object.Lifetime);
    }

    private GameCameraStateTypeConfiguration? Find(GameCameraStateTypeEnum type)
    {
        var found = _settings.States.Find(state => state.ActiveStateType == type);
        if (found is null) _logger.LogError("The game camera has no configuration for {State}.", type);
        return found;
    }

    private void OnChangeState(ChangeGameCameraStateTypeSignal signal)
    {
        var wanted = signal.NewState == GameCameraStateTypeEnum.ResetToPreviousState ? _previous : signal.NewState;
        _logger.LogInformation("Changing state from ({Active}) to ({Requested}).", Current.ActiveStateType, signal.NewState);
        if (Find(wanted) is not { } state) return;
        _previous = Current.ActiveStateType;
        Current = state;
        if (!signal.ForceZoomChange) return;
        _signalBus.Fire(new ZoomSignal
        {
            StartValue = _rig.Distance,
            EndValue = state.ZoomBoundaries.DefaultZoomValue + signal.CameraDistanceOffset,
            Duration = signal.ChangeDuration,
            Ease = Ease.CubicInOut,
        });
        _tweens.Value(new Vector2(_rig.Pitch, _camera.FieldOfView), new Vector2(state.Pitch, state.FieldOfView), signal.ChangeDuration, Tilt, Object.Lifetime)
            .Eased(Ease.CubicInOut);

        void Tilt(Vector2 view)
        {
            if (Current == state) (_rig.Pitch, _camera.FieldOfView) = (view.X, view.Y);
        }
    }

    private void OnResetZoom(ResetTutorialCameraZoomAfterCameraMovementToTargetSignal signal) =>
        _zoom.Set(Current.ZoomBoundaries.DefaultZoomValue + signal.Offset);
}
