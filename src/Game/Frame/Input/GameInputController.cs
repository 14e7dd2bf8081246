namespace Quenvell.Game;

/// <summary>Turns presses, keys and the stick into steering, and short presses into clicks on the world.</summary>
public sealed class GameInputController
{
    private const double ClickSeconds = 0.25;
    private const float ClickPixels = 8;

    private readonly GameMapActions _actions;
    private readonly GameInputModel _model;
    private readonly CameraModel _camera;
    private readonly GameECSViewsManager _views;
    private readonly InputAdapter _world;
    private readonly WindowsModel _windows;
    private readonly SignalBus _signalBus;
    private readonly GameTime _time;
    private bool _isJoystickMoving;
    private bool _isSteering;
    private Vector2 _pressedAt;
    private long _pressedTick;

    public GameInputController(
        PlayerActions actions, GameInputModel model, CameraModel camera, GameECSViewsManager views,
        InputAdapter world, WindowsModel windows, SignalBus signalBus, Lifetime lifetime, GameTime time)
    {
        (_actions, _model, _camera, _views) = (actions.GameMap, model, camera, views);
        (_world, _windows, _signalBus, _time) = (world, windows, signalBus, time);
        _signalBus.Subscribe<InitializeMainCameraSignal>(OnMainCamera, lifetime);
        _signalBus.Subscribe<ChangeInputStateSignal>(OnChangeInputState, lifetime);
        _actions.PrimaryContact.Started += OnContact;
        _actions.PrimaryContact.Cancelled += OnContactEnd;
    }

    public void Update()
    {
        var isFree = !_model.IsBlocked;
        if (isFree && _isJoystickMoving) _camera.InvokeHold(_actions.PrimaryPointer.Value);
        else if (isFree && _actions.Move.IsActive && !_windows.CoversWorld) Steer(_actions.Move.Value);
        else if (_isJoystickMoving || _isSteering) Cancel();
    }

    /// <summary>Picks what lies under a point of the screen.</summary>
    public void SelectObject(Vector2 position)
    {
        if (_views.CurrentGameEcsViewType != GameECSViewTypeEnum.LayerView) return;
        if (_camera.InvokeCameraRayRequested(position) is { } ray) _world.SelectObject(ray);
    }

    private void OnMainCamera() => _signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.Default });

    private void OnChangeInputState(ChangeInputStateSignal signal)
    {
        Cancel();
        _model.Change(new InputStateContainer(signal.State, signal.AdditionalParameter));
    }

    private void OnContact()
    {
        if (_model.IsBlocked) return;
        (_pressedAt, _pressedTick) = (_actions.PrimaryPointer.Value, _time.Tick);
        _isJoystickMoving = true;
        _camera.InvokeContactPerformed(_pressedAt);
    }

    private void OnContactEnd()
    {
        if (!_isJoystickMoving) return;
        Cancel();
        if (_model.IsBlocked) return;
        var position = _actions.PrimaryPointer.Value;
        var isClick = _time.Tick - _pressedTick <= ClickSeconds * GameTime.TicksPerSecond && Vector2.Distance(position, _pressedAt) <= ClickPixels;
        if (isClick) SelectObject(position);
    }

    private void Steer(Vector2 direction)
    {
        if (!_isSteering) _signalBus.Fire<OnStartFollowPlanetSignal>();
        _isSteering = true;
        _camera.InvokeSteer(direction);
        _camera.InvokeJoystickMovePerformed(direction.AtMost(1) * CameraModel.FullStick);
    }

    private void Cancel()
    {
        _isJoystickMoving = _isSteering = false;
        _camera.InvokeJoystickCanceled();
    }
}
