namespace Quenvell.UI;

/// <summary>Shows how the player steers: with a joystick under his press, or with the one that rests at the edge of the screen.</summary>
public sealed class JoystickController : SceneComponent
{
    [Content] private readonly JoystickView _joystick = null!;
    [Content] private readonly JoystickView _joystickVisual = null!;

    private CameraModel _camera = null!;
    private GameInputModel _input = null!;
    private PlayerHolds _holds = null!;
    private Stage _stage = null!;

    public void Init(CameraModel camera, GameInputModel input, PlayerHolds holds, Stage stage) =>
        (_camera, _input, _holds, _stage) = (camera, input, holds, stage);

    protected override void Created()
    {
        _joystick.Size = new Vector2(2 * GameInputController.FullPull);
        _joystick.Active = false;
        _camera.ContactPerformed += OnSpawnJoystick;
        _camera.JoystickMovePerformed += OnMove;
        _camera.JoystickCancelled += OnHideJoystick;
    }

    protected override void Updated() => _joystickVisual.Active = !_joystick.Active && !_input.IsBlocked && !_holds.IsHeld(PlayerHoldEnum.Joystick);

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

    private void OnMove(Vector2 direction) => (_joystick.Active ? _joystick : _joystickVisual).Direction = direction / CameraModel.FullStick;

    private void OnHideJoystick()
    {
        _joystick.Active = false;
        _joystickVisual.Direction = Vector2.Zero;
    }
}
