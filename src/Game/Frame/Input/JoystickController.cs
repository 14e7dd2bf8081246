namespace Quenvell.UI;

/// <summary>
/// Shows the joystick where a drag began, or an idle one at the edge of the screen. The idle joystick fades out when the player has used keys or clicks for a
/// while, and returns with the next drag.
/// </summary>
public sealed class JoystickController : SceneComponent
{
    private const float SecondsWithout = 4, SecondsPerClick = 1.4f, FadePerSecond = 0.6f;

    [Content] private readonly JoystickView _joystick = null!;
    [Content] private readonly JoystickView _joystickVisual = null!;

    private CameraModel _camera = null!;
    private GameInputModel _input = null!;
    private PlayerHolds _holds = null!;
    private WindowsModel _windows = null!;
    private SignRoom _room = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;
    private float _strength;
    private float _without;

    public void Init(CameraModel camera, GameInputModel input, PlayerHolds holds, WindowsModel windows, SignRoom room, Stage stage, GameTime time) =>
        (_camera, _input, _holds, _windows, _room, _stage, _time) = (camera, input, holds, windows, room, stage, time);

    protected override void Created()
    {
        _joystick.Size = new Vector2(2 * GameInputController.FullPull);
        _joystick.Active = false;
        _room.Add(_joystick, SignRank.Stick);
        _strength = _joystickVisual.Alpha;
        _camera.DragBegun += OnSpawnJoystick;
        _camera.JoystickMovePerformed += OnMove;
        _camera.JoystickCancelled += OnHideJoystick;
        _camera.FlyPerformed += OnFly;
    }

    protected override void Updated()
    {
        _joystickVisual.Active = !_joystick.Active && !_input.IsBlocked && !_windows.HidesWorld && !_holds.IsHeld(PlayerHoldEnum.Joystick);
        var step = (_without < SecondsWithout ? 1 : -1) * FadePerSecond * _time.Delta;
        _joystickVisual.Alpha = Math.Clamp(_joystickVisual.Alpha + step, 0, _strength);
    }

    protected override void Destroyed()
    {
        _camera.DragBegun -= OnSpawnJoystick;
        _camera.JoystickMovePerformed -= OnMove;
        _camera.JoystickCancelled -= OnHideJoystick;
        _camera.FlyPerformed -= OnFly;
    }

    private void OnSpawnJoystick(Vector2 position)
    {
        _joystick.Offset = position / Canvas.ScaleFor(_stage.Screen);
        _joystick.Active = true;
    }

    private void OnMove(Vector2 direction)
    {
        if (!_joystick.Active) _without += _time.Delta;
        else if (direction != Vector2.Zero) _without = 0;
        (_joystick.Active ? _joystick : _joystickVisual).Direction = direction / CameraModel.FullStick;
    }

    private void OnFly(Vector3 place) => _without += SecondsPerClick;

    private void OnHideJoystick()
    {
        _joystick.Active = false;
        _joystickVisual.Direction = Vector2.Zero;
    }
}
