namespace Quenvell.UI;

/// <summary>
/// Shows how the player steers: with a joystick under his press, or with the one that rests at the edge of the screen. That fades
/// away once he has flown by keys for a while, until he drags again.
/// </summary>
public sealed class JoystickController : SceneComponent
{
    private const float SecondsByKeys = 4, FadePerSecond = 0.6f;

    [Content] private readonly JoystickView _joystick = null!;
    [Content] private readonly JoystickView _joystickVisual = null!;

    private CameraModel _camera = null!;
    private GameInputModel _input = null!;
    private PlayerHolds _holds = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;
    private float _strength;
    private float _byKeys;

    public void Init(CameraModel camera, GameInputModel input, PlayerHolds holds, Stage stage, GameTime time) =>
        (_camera, _input, _holds, _stage, _time) = (camera, input, holds, stage, time);

    protected override void Created()
    {
        _joystick.Size = new Vector2(2 * GameInputController.FullPull);
        _joystick.Active = false;
        _strength = _joystickVisual.Alpha;
        _camera.ContactPerformed += OnSpawnJoystick;
        _camera.JoystickMovePerformed += OnMove;
        _camera.JoystickCancelled += OnHideJoystick;
    }

    protected override void Updated()
    {
        _joystickVisual.Active = !_joystick.Active && !_input.IsBlocked && !_holds.IsHeld(PlayerHoldEnum.Joystick);
        var step = (_byKeys < SecondsByKeys ? 1 : -1) * FadePerSecond * _time.Delta;
        _joystickVisual.Alpha = Math.Clamp(_joystickVisual.Alpha + step, 0, _strength);
    }

    protected override void Destroyed()
    {
        _camera.ContactPerformed -= OnSpawnJoystick;
        _camera.JoystickMovePerformed -= OnMove;
        _camera.JoystickCancelled -= OnHideJoystick;
    }

    private void OnSpawnJoystick(Vector2 position)
    {
        _joystick.Offset = position / Canvas.ScaleFor(_stage.Screen);
        _joystick.Active = true;
    }

    private void OnMove(Vector2 direction)
    {
        if (!_joystick.Active) _byKeys += _time.Delta;
        else if (direction != Vector2.Zero) _byKeys = 0;
        (_joystick.Active ? _joystick : _joystickVisual).Direction = direction / CameraModel.FullStick;
    }

    private void OnHideJoystick()
    {
        _joystick.Active = false;
        _joystickVisual.Direction = Vector2.Zero;
    }
}
