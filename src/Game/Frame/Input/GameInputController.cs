namespace Quenvell.Game;

/// <summary>
/// Turns mouse presses, keys and the stick into steering. A press on the world is a joystick if the pointer is dragged, a flight to the pointer if the button
/// is held, and otherwise a click.
/// </summary>
public sealed class GameInputController(
    PlayerActions actions, WorldPress press, HeldFlight heldFlight, GameInputModel model, CameraModel camera, GameECSViewsManager views, InputAdapter world,
    WindowsModel windows, HudParts hud, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    private readonly GameMapActions _actions = actions.GameMap;
    private bool _isPressSteering;
    private bool _isSteering;
    private bool _isPulling;
    private bool _closesDrawer;

    public void Initialize()
    {
        signalBus.Subscribe<ChangeInputStateSignal>(Cancel, lifetime);
        _actions.PrimaryContact.Started += OnContact;
        _actions.PrimaryContact.Cancelled += OnContactEnd;
    }

    public void Update()
    {
        var isFree = !model.IsBlocked && !windows.CoversWorld;
        if (!isFree && _isSteering) Cancel();
        if (press.Decide() && _isPressSteering) BeginFlight();
        if (!isFree) return;
        if (_actions.Scroll.IsActive) camera.InvokeScrollZoomPerformed(_actions.Scroll.Value.Y);
        if (_isPressSteering) Steer(FindDirection());
        else if (_actions.Move.IsActive) Steer(_actions.Move.Value.AtMost(1));
        else if (_isSteering) Cancel();
    }

    /// <summary>Selects the object under a point on the screen.</summary>
    public void SelectObject(Vector2 position)
    {
        if (views.CurrentGameEcsViewType != GameECSViewTypeEnum.LayerView) return;
        if (camera.InvokeCameraRayRequested(position) is { } ray) world.SelectObject(ray);
    }

    private void OnContact()
    {
        if (windows.CoversWorld) return;
        press.Begin();
        if (model.IsBlocked) return;
        _isPressSteering = true;
        _closesDrawer = hud.Drawer is not null;
        camera.InvokeContactPerformed(press.Place);
        Steer(Vector2.Zero);
    }

    private void OnContactEnd()
    {
        var isClick = press.End();
        var isFree = _isPressSteering && !model.IsBlocked;
        if (_isPressSteering) Cancel();
        if (!isClick) return;
        if (isFree && !_closesDrawer && !hud.IsHiddenAt(press.Place)) SelectObject(press.Pointer);
        model.ClickWorld();
    }

    private void BeginFlight()
    {
        if (press.Kind == WorldPressKind.Drag) camera.InvokeDragBegun(press.Place);
        else heldFlight.Begin(press.Place);
    }

    private Vector2 FindDirection() => press.Kind switch
    {
        WorldPressKind.Drag => press.Pull,
        WorldPressKind.Long => heldFlight.DirectionTo(press.Pointer, press.HasMoved),
        _ => Vector2.Zero,
    };

    private void Steer(Vector2 direction)
    {
        _isSteering = true;
        if (!_isPulling && direction != Vector2.Zero)
        {
            _isPulling = true; // A press without a movement doesn't steer.
            signalBus.Fire<OnStartFollowPlanetSignal>();
        }

        camera.InvokeJoystickMovePerformed(direction * CameraModel.FullStick);
    }

    private void Cancel()
    {
        _isPressSteering = false;
        _isSteering = false;
        _isPulling = false;
        camera.InvokeJoystickCanceled();
    }
}
