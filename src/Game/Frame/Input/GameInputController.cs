namespace Quenvell.Game;

/// <summary>
/// Turns mouse presses, keys and the stick into steering. A press on the world is a joystick if the pointer is dragged, a flight to the pointer if the button
/// is held, and otherwise a click.
/// </summary>
public sealed class GameInputController
{
    /// <summary>Distance of the pointer from the start of a drag that gives full speed, in canvas units.</summary>
    public const float FullPull = 74;

    private const int TicksToHold = GameTime.TicksPerSecond * 35 / 100;

    /// <summary>Distance in canvas units that the pointer may move before a press counts as a drag.</summary>
    private const float Tremble = 12;

    private readonly GameMapActions _actions;
    private readonly CanvasPointer _pointer;
    private readonly GameInputModel _model;
    private readonly CameraModel _camera;
    private readonly HeldFlight _heldFlight;
    private readonly GameECSViewsManager _views;
    private readonly InputAdapter _world;
    private readonly WindowsModel _windows;
    private readonly HudParts _hud;
    private readonly Stage _stage;
    private readonly SignalBus _signalBus;
    private readonly GameTime _time;
    private (Vector2 Place, long Tick)? _contact;
    private Vector2? _press;
    private bool _isHeld;
    private bool _isSteering;
    private bool _isPulling;

    public GameInputController(
        PlayerActions actions, CanvasPointer pointer, GameInputModel model, CameraModel camera, HeldFlight heldFlight, GameECSViewsManager views,
        InputAdapter world, WindowsModel windows, HudParts hud, Stage stage, SignalBus signalBus, Lifetime lifetime, GameTime time)
    {
        (_pointer, _model, _camera, _heldFlight, _views) = (pointer, model, camera, heldFlight, views);
        _actions = actions.GameMap;
        (_world, _windows, _hud, _stage, _signalBus, _time) = (world, windows, hud, stage, signalBus, time);
        _signalBus.Subscribe<InitializeMainCameraSignal>(OnMainCamera, lifetime);
        _signalBus.Subscribe<ChangeInputStateSignal>(OnChangeInputState, lifetime);
        _actions.PrimaryContact.Started += OnContact;
        _actions.PrimaryContact.Cancelled += OnContactEnd;
    }

    public void Update()
    {
        var isFree = !_model.IsBlocked && !_windows.CoversWorld;
        if (!isFree && _isSteering) Cancel();
        if (_contact is not null) Recognize();
        if (!isFree) return;
        if (_actions.Scroll.IsActive) _camera.InvokeScrollZoomPerformed(_actions.Scroll.Value.Y);
        if (_press is { } press) Steer(DirectionFrom(press));
        else if (_actions.Move.IsActive) Steer(_actions.Move.Value.AtMost(1));
        else if (_isSteering) Cancel();
    }

    /// <summary>Selects the object under a point on the screen.</summary>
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
        if (_windows.CoversWorld) return;
        var place = _actions.PrimaryPointer.Value;
        _contact = (place, _time.Tick - (_pointer.GivesHeldPress ? TicksToHold : 0)); // A press that was already held on a label counts as long enough.
        if (_model.IsBlocked) return;
        _press = place;
        _camera.InvokeContactPerformed(place);
        Steer(Vector2.Zero);
    }

    private void OnContactEnd()
    {
        var contact = _contact;
        var isFree = _press is not null && !_model.IsBlocked;
        _contact = null;
        if (_press is not null) Cancel();
        if (contact is not var (place, _) || IsAwayFrom(place)) return;
        if (isFree && !_hud.IsHiddenAt(place)) SelectObject(_actions.PrimaryPointer.Value);
        _model.ClickWorld();
    }

    /// <summary>Decides whether the current press is a drag or a long press. Neither of them can end as a click.</summary>
    private void Recognize()
    {
        if (_contact is not var (place, tick)) return;
        var isDragged = IsAwayFrom(place);
        if (!isDragged && _time.Tick - tick < TicksToHold) return;
        _contact = null;
        if (_press is null) return;
        _isHeld = !isDragged;
        if (isDragged) _camera.InvokeDragBegun(place);
        else _heldFlight.Begin(place);
    }

    private bool IsAwayFrom(Vector2 place) => Vector2.Distance(_actions.PrimaryPointer.Value, place) > Tremble * Canvas.ScaleFor(_stage.Screen);

    private Vector2 DirectionFrom(Vector2 press) =>
        _contact is not null ? Vector2.Zero
        : _isHeld ? _heldFlight.DirectionTo(_actions.PrimaryPointer.Value, hasMoved: IsAwayFrom(press))
        : PullFrom(press);

    /// <summary>Returns the direction of the drag. Its length is 1 at the edge of the joystick's ring and beyond.</summary>
    private Vector2 PullFrom(Vector2 place)
    {
        var way = _actions.PrimaryPointer.Value - place;
        return (new Vector2(way.X, -way.Y) / (FullPull * Canvas.ScaleFor(_stage.Screen))).AtMost(1);
    }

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
        _press = null;
        _isSteering = false;
        _isPulling = false;
        _camera.InvokeJoystickCanceled();
    }
}
