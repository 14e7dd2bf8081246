namespace Quenvell.UI;

/// <summary>
/// Shows the joystick where a drag began, or an idle one at the edge of the screen. The idle joystick is hardly visible once the player knows how to steer,
/// unless the pointer is near it.
/// </summary>
public sealed class JoystickController : SceneComponent
{
    private const float SecondsToLearn = 4, SecondsPerClick = 1.4f, FadePerSecond = 1.5f, Faintest = 0.12f;

    [Content] private readonly JoystickView _joystick = null!;
    [Content] private readonly JoystickView _joystickVisual = null!;

    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly WorldPress _press = null!;
    [Service] private readonly GameInputModel _input = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly RealUniverse _universe = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;

    private float _strength;
    private float _secondsSteered;

    private bool IsStrong =>
        (_secondsSteered < SecondsToLearn && !_universe.IsFamiliar) || HudParts.StickOn(_stage.Screen).Contains(_pointer.Position);

    protected override void Created()
    {
        _joystick.Size = new Vector2(2 * WorldPress.FullPull);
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
        _joystickVisual.Active = !_joystick.Active && !_input.IsBlocked && !_windows.HidesWorld && !_holds.IsHeld(PlayerHoldEnum.Joystick)
            && !_room.IsUnderSign(Box.Around(_joystickVisual.ScreenBox.Centre, 1, 1)); // The guide may stand there.
        _press.Joystick = _joystickVisual.Active ? _joystickVisual.ScreenBox : default;
        var step = (IsStrong ? 1 : -1) * FadePerSecond * _time.Delta;
        _joystickVisual.Alpha = Math.Clamp(_joystickVisual.Alpha + step, Faintest, _strength);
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
        if (direction != Vector2.Zero) _secondsSteered += _time.Delta;
        (_joystick.Active ? _joystick : _joystickVisual).Direction = direction / CameraModel.FullStick;
    }

    private void OnFly(Vector3 place) => _secondsSteered += SecondsPerClick;

    private void OnHideJoystick()
    {
        _joystick.Active = false;
        _joystickVisual.Direction = Vector2.Zero;
    }
}
