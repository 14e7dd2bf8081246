namespace Quenvell.UI;

/// <summary>Shows the joystick under a press on the world, or an idle one at the edge of the screen.</summary>
public sealed class JoystickController : SceneComponent
{
    [Content] private readonly JoystickView _joystick = null!;
    [Content] private readonly JoystickView _joystickVisual = null!;

    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly GameInputModel _input = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly Stage _stage = null!;

    protected override void Created()
    {
        _joystick.Size = new Vector2(2 * GameInputController.FullPull);
        _joystick.Active = false;
        _camera.ContactPerformed += OnSpawnJoystick;
        _camera.JoystickMovePerformed += OnMove;
        _camera.JoystickCancelled += OnHideJoystick;
    }

    protected override void Updated() =>
        _joystickVisual.Active = !_joystick.Active && !_input.IsBlocked && !_holds.IsHeld(PlayerHoldEnum.Joystick);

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
