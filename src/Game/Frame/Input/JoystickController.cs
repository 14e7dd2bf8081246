namespace Quenvell.UI;

/// <summary>
/// Puts the joystick under a press on the world and turns the knob's place into steering.
/// The one that rests at the edge of the screen shows how keys and the gamepad steer.
/// </summary>
public sealed class JoystickController : SceneComponent
{
    [Content] private readonly JoystickView _joystick = null!;
    [Content] private readonly JoystickView _joystickVisual = null!;

    private CameraModel _camera = null!;
    private GameInputModel _input = null!;
    private PlayerHolds _holds = null!;
    private SignalBus _signalBus = null!;
    private Stage _stage = null!;
    private Vector2 _spawnPosition;
    private bool _isShown = true;

    public void Init(CameraModel camera, GameInputModel input, PlayerHolds holds, SignalBus signalBus, Stage stage) =>
        (_camera, _input, _holds, _signalBus, _stage) = (camera, input, holds, signalBus, stage);

    protected override void Created()
    {
        _joystick.Active = false;
        _camera.ContactPerformed += OnSpawnJoystick;
        _camera.HoldPerformed += OnHoldPerformed;
        _camera.SteerPerformed += OnSteerPerformed;
        _camera.JoystickCancelled += OnHideJoystick;
        _signalBus.Subscribe<JoystickHideSignal>(Hide, Object.Lifetime);
        _signalBus.Subscribe<JoystickShowSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameSceneSignal>(OnMemoryGameScene, Object.Lifetime);
        _signalBus.Subscribe<WormholeSignal>(Hide, Object.Lifetime);
        _signalBus.Subscribe<WormholeAnimationEndSignal>(Show, Object.Lifetime);
    }

    protected override void Updated() =>
        _joystickVisual.Active = _isShown && !_joystick.Active && !_input.IsBlocked && !_holds.IsHeld(PlayerHoldEnum.Joystick);

    protected override void Destroyed()
    {
        _camera.ContactPerformed -= OnSpawnJoystick;
        _camera.HoldPerformed -= OnHoldPerformed;
        _camera.SteerPerformed -= OnSteerPerformed;
        _camera.JoystickCancelled -= OnHideJoystick;
    }

    private void OnSpawnJoystick(Vector2 position)
    {
        _signalBus.Fire<OnStartFollowPlanetSignal>();
        _spawnPosition = position;
        _joystick.Offset = position / Canvas.ScaleFor(_stage.Screen);
        _joystick.Active = true;
        OnHoldPerformed(position);
    }

    private void OnHoldPerformed(Vector2 position)
    {
        var offset = position - _spawnPosition;
        var radius = _joystick.Width / 2 * Canvas.ScaleFor(_stage.Screen);
        _joystick.Direction = (new Vector2(offset.X, -offset.Y) / radius).AtMost(1);
        _camera.InvokeJoystickMovePerformed(_joystick.Direction * CameraModel.FullStick);
    }

    private void OnSteerPerformed(Vector2 direction) => _joystickVisual.Direction = direction.AtMost(1);

    private void OnHideJoystick()
    {
        _joystick.Active = false;
        _joystickVisual.Direction = Vector2.Zero;
    }

    private void OnMemoryGameScene(MemoryGameSceneSignal signal)
    {
        if (!signal.State) Show();
    }

    private void Show() => _isShown = true;

    private void Hide() => _isShown = false;
}
