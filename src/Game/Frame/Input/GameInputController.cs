namespace Quenvell.Game;

/// <summary>
/// Turns mouse presses, keys and the stick into steering. A press on the world is a joystick if the pointer is dragged, a flight to the pointer if the button
/// is held, and otherwise a click.
/// </summary>
public sealed class GameInputController
{
    private readonly GameMapActions _actions;
    private readonly WorldPress _press;
    private readonly HeldFlight _heldFlight;
    private readonly GameInputModel _model;
    private readonly CameraModel _camera;
    private readonly GameECSViewsManager _views;
    private readonly InputAdapter _world;
    private readonly WindowsModel _windows;
    private readonly HudParts _hud;
    private readonly SignalBus _signalBus;
    private bool _isPressSteering;
    private bool _isSteering;
    private bool _isPulling;

    public GameInputController(
        PlayerActions actions, WorldPress press, HeldFlight heldFlight, GameInputModel model, CameraModel camera, GameECSViewsManager views, InputAdapter world,
        WindowsModel windows, HudParts hud, SignalBus signalBus, Lifetime lifetime)
    {
        _actions = actions.GameMap;
        (_press, _heldFlight, _model, _camera, _views) = (press, heldFlight, model, camera, views);
        (_world, _windows, _hud, _signalBus) = (world, windows, hud, signalBus);
        _signalBus.Subscribe<ChangeInputStateSignal>(Cancel, lifetime);
        _actions.PrimaryContact.Started += OnContact;
        _actions.PrimaryContact.Cancelled += OnContactEnd;
    }

    public void Update()
    {
        var isFree = !_model.IsBlocked && !_windows.CoversWorld;
        if (!isFree && _isSteering) Cancel();
        if (_press.Decide() && _isPressSteering) BeginFlight();
        if (!isFree) return;
        if (_actions.Scroll.IsActive) _camera.InvokeScrollZoomPerformed(_actions.Scroll.Value.Y);
        if (_isPressSteering) Steer(FindDirection());
        else if (_actions.Move.IsActive) Steer(_actions.Move.Value.AtMost(1));
        else if (_isSteering) Cancel();
    }

    /// <summary>Selects the object under a point on the screen.</summary>
    public void SelectObject(Vector2 position)
    {
        if (_views.CurrentGameEcsViewType != GameECSViewTypeEnum.LayerView) return;
        if (_camera.InvokeCameraRayRequested(position) is { } ray) _world.SelectObject(ray);
    }

    private void OnContact()
    {
        if (_windows.CoversWorld) return;
        _press.Begin();
        if (_model.IsBlocked) return;
        _isPressSteering = true;
        _camera.InvokeContactPerformed(_press.Place);
        Steer(Vector2.Zero);
    }

    private void OnContactEnd()
    {
        var isClick = _press.End();
        var isFree = _isPressSteering && !_model.IsBlocked;
        if (_isPressSteering) Cancel();
        if (!isClick) return;
        if (isFree && !_hud.IsHiddenAt(_press.Place)) SelectObject(_press.Pointer);
        _model.ClickWorld();
    }

    private void BeginFlight()
    {
        if (_press.Kind == WorldPressKind.Drag) _camera.InvokeDragBegun(_press.Place);
        else _heldFlight.Begin(_press.Place);
    }

    private Vector2 FindDirection() => _press.Kind switch
    {
        WorldPressKind.Drag => _press.Pull,
        WorldPressKind.Long => _heldFlight.DirectionTo(_press.Pointer, _press.HasMoved),
        _ => Vector2.Zero,
    };

    private void Steer(Vector2 direction)
    {
        _isSteering = true;
        if (!_isPulling && direction != Vector2.Zero)
        {
            _isPulling = true; // A press without a movement doesn't steer.
            _signalBus.Fire<OnStartFollowPlanetSignal>();
        }

        _camera.InvokeJoystickMovePerformed(direction * CameraModel.FullStick);
    }

    private void Cancel()
    {
        _isPressSteering = false;
        _isSteering = false;
        _isPulling = false;
        _camera.InvokeJoystickCanceled();
    }
}
