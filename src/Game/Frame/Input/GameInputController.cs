namespace Quenvell.Game;

/// <summary>Turns presses, keys and the stick into steering, and short presses into clicks on the world.</summary>
public sealed class GameInputController(
    PlayerActions actions, GameInputModel model, WindowsModel windows, CanvasPointer pointer, CameraModel camera, GameECSViewsManager views,
    InputAdapter world, Stage stage, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : IInitializable
{
    /// <summary>Distance of the pointer from the middle of the joystick that gives full speed, in units of the canvas.</summary>
    public const float FullPull = 74;

    private const double ClickSeconds = 0.25;
    private const float ClickPixels = 8;

    private readonly GameMapActions _actions = actions.GameMap;
    private Vector2 _pressedAt;
    private long _pressedTick;
    private bool _isPressed;
    private bool _isOnCard;
    private bool _isSteering;

    /// <summary>Nobody flies a pilot whom they don't see.</summary>
    private bool IsFree => !model.IsBlocked && !windows.HidesWorld;

    public void Initialize()
    {
        signalBus.Subscribe<ChangeInputStateSignal>(Cancel, lifetime);
        _actions.PrimaryContact.Started += OnContact;
        _actions.PrimaryContact.Cancelled += OnContactEnd;
    }

    public void Update()
    {
        var isFree = IsFree;
        if (isFree && _actions.Scroll.IsActive) camera.InvokeScrollZoomPerformed(_actions.Scroll.Value.Y);
        if (isFree && _isPressed) Steer(FindPull());
        else if (isFree && _actions.Move.IsActive) Steer(_actions.Move.Value.AtMost(1));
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
        (_pressedAt, _pressedTick, _isPressed) = (_actions.PrimaryPointer.Value, time.Tick, IsFree);
        _isOnCard = pointer.HitsAt(_pressedAt).Count > 0; // A drag may begin there, but what lies behind can't be selected.
        if (!_isPressed) return;
        camera.InvokeContactPerformed(_pressedAt);
        Steer(Vector2.Zero);
    }

    private void OnContactEnd()
    {
        var isClick = time.Tick - _pressedTick <= ClickSeconds * GameTime.TicksPerSecond
            && Vector2.Distance(_actions.PrimaryPointer.Value, _pressedAt) <= ClickPixels;
        var isOnWorld = _isPressed && !_isOnCard && IsFree;
        if (_isPressed) Cancel();
        if (isClick && isOnWorld) SelectObject(_actions.PrimaryPointer.Value);
    }

    /// <summary>Returns the direction from the middle of the joystick to the pointer. Its length is 1 at the edge of the ring and beyond.</summary>
    private Vector2 FindPull()
    {
        var way = _actions.PrimaryPointer.Value - _pressedAt;
        return (new Vector2(way.X, -way.Y) / (FullPull * Canvas.ScaleFor(stage.Screen))).AtMost(1);
    }

    private void Steer(Vector2 direction)
    {
        if (!_isSteering) signalBus.Fire<OnStartFollowPlanetSignal>();
        _isSteering = true;
        camera.InvokeJoystickMovePerformed(direction * CameraModel.FullStick);
    }

    private void Cancel()
    {
        (_isPressed, _isSteering) = (false, false);
        camera.InvokeJoystickCanceled();
    }
}
