namespace Quenvell.Game;

/// <summary>Turns presses, keys and the stick into steering, and short presses into clicks on the world.</summary>
public sealed class GameInputController
{
    /// <summary>So far the player pulls for full speed, in units of the screen's canvases.</summary>
    public const float FullPull = 74;

    private const double ClickSeconds = 0.5;
    private const float ClickPixels = 8;

    private readonly GameMapActions _actions;
    private readonly GameInputModel _model;
    private readonly CameraModel _camera;
    private readonly GameECSViewsManager _views;
    private readonly InputAdapter _world;
    private readonly WindowsModel _windows;
    private readonly Stage _stage;
    private readonly SignalBus _signalBus;
    private readonly GameTime _time;
    private (Vector2 Place, long Tick)? _contact;
    private Vector2? _press;
    private bool _isSteering;
    private bool _isPulling;

    public GameInputController(
        PlayerActions actions, GameInputModel model, CameraModel camera, GameECSViewsManager views,
        InputAdapter world, WindowsModel windows, Stage stage, SignalBus signalBus, Lifetime lifetime, GameTime time)
    {
        (_actions, _model, _camera, _views) = (actions.GameMap, model, camera, views);
        (_world, _windows, _stage, _signalBus, _time) = (world, windows, stage, signalBus, time);
        _signalBus.Subscribe<InitializeMainCameraSignal>(OnMainCamera, lifetime);
        _signalBus.Subscribe<ChangeInputStateSignal>(OnChangeInputState, lifetime);
        _actions.PrimaryContact.Started += OnContact;
        _actions.PrimaryContact.Cancelled += OnContactEnd;
    }

    public void Update()
    {
        // A drag is no click, even if it ends where it began.
        if (_contact is var (contact, _) && Vector2.Distance(_actions.PrimaryPointer.Value, contact) > ClickPixels) _contact = null;
        var isFree = !_model.IsBlocked && !_windows.CoversWorld;
        if (isFree && _press is { } press) Steer(PullFrom(press));
        else if (isFree && _actions.Move.IsActive) Steer(_actions.Move.Value.AtMost(1));
        else if (_isSteering) Cancel();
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
        if (_windows.CoversWorld) return;
        var place = _actions.PrimaryPointer.Value;
        _contact = (place, _time.Tick);
        if (_model.IsBlocked) return;
        _press = place;
        _camera.InvokeContactPerformed(place);
        Steer(Vector2.Zero);
    }

    private void OnContactEnd()
    {
        var (contact, isFree) = (_contact, _press is not null && !_model.IsBlocked);
        _contact = null;
        if (_press is not null) Cancel();
        var position = _actions.PrimaryPointer.Value;
        if (contact is not var (place, tick)) return;
        if (_time.Tick - tick > ClickSeconds * GameTime.TicksPerSecond || Vector2.Distance(position, place) > ClickPixels) return;
        if (isFree) SelectObject(position);
        _model.ClickWorld();
    }

    /// <summary>How far the pointer has been pulled: 1 at the edge of the joystick's ring, and beyond.</summary>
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
            _isPulling = true; // A press alone takes him nowhere.
            _signalBus.Fire<OnStartFollowPlanetSignal>();
        }

        _camera.InvokeJoystickMovePerformed(direction * CameraModel.FullStick);
    }

    private void Cancel()
    {
        (_press, _isSteering, _isPulling) = (null, false, false);
        _camera.InvokeJoystickCanceled();
    }
}
