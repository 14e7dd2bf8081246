namespace Quenvell.Game;

/// <summary>Passes requests of other features to the camera. Without a camera, requests do nothing and questions return null or 0.</summary>
public sealed class CameraModel
{
    /// <summary>Length of a steering direction when the joystick is pushed all the way.</summary>
    public const float FullStick = 200;

    public event Func<Vector2, Ray?>? CameraRayRequested;

    public event Func<Vector3?>? CameraFollowPositionRequested;

    /// <summary>
    /// Raised in every tick while the player steers. The direction is at most <see cref="FullStick"/> long, and zero while the player only presses.
    /// </summary>
    public event Action<Vector2>? JoystickMovePerformed;

    /// <summary>Raised in every tick while the player steers in any direction.</summary>
    public event Action? Steered;

    /// <summary>Raised when the player presses on the world, with the point on the screen.</summary>
    public event Action<Vector2>? ContactPerformed;

    public event Action? JoystickCancelled;

    /// <summary>Raised when the player turns the wheel over the world, with the number of notches. A positive number brings the camera closer.</summary>
    public event Action<float>? ScrollZoomPerformed;

    /// <summary>Moves the camera to a position within some seconds. The flag says whether ground tiles are created on the way.</summary>
    public event Action<Vector3, float, bool>? SetCameraPosition;

    /// <summary>The render layers that the camera shows unless a feature hides some.</summary>
    public uint CameraDefaultCullingMask { get; internal set; } = uint.MaxValue;

    /// <summary>Calls the action in every tick while the player steers, until the lifetime ends.</summary>
    public void WhenPlayerMoves(Action action, Lifetime lifetime)
    {
        Steered += action;
        lifetime.Ending += () => Steered -= action;
    }

    public Ray? InvokeCameraRayRequested(Vector2 position) => CameraRayRequested?.Invoke(position);

    public Vector3? InvokeCameraFollowPositionRequested() => CameraFollowPositionRequested?.Invoke();

    public void InvokeJoystickMovePerformed(Vector2 direction)
    {
        if (direction != Vector2.Zero) Steered?.Invoke();
        JoystickMovePerformed?.Invoke(direction);
    }

    public void InvokeContactPerformed(Vector2 position) => ContactPerformed?.Invoke(position);

    public void InvokeJoystickCanceled() => JoystickCancelled?.Invoke();

    public void InvokeScrollZoomPerformed(float zoomValue) => ScrollZoomPerformed?.Invoke(zoomValue);

    /// <inheritdoc cref="SetCameraPosition"/>
    public void InvokeSetCameraPosition(Vector3 position, float cameraMovementDuration, bool updateTiles = true) =>
        SetCameraPosition?.Invoke(position, cameraMovementDuration, updateTiles);
}
