namespace Quenvell.Game;

/// <summary>
/// Where features ask for the camera and tell it what to do, without knowing who answers.
/// Nobody there: nothing happens, and questions have no answer.
/// </summary>
public sealed class CameraModel
{
    /// <summary>The length of a steering step while the knob is at the edge of its ring.</summary>
    public const float FullStick = 200;

    public event Func<Vector2, Ray?>? CameraRayRequested;

    public event Func<Vector3?>? CameraFollowPositionRequested;

    public event Func<Vector3, float>? SecondsToRequested;

    public event Func<Vector3?>? FlightGoalRequested;

    /// <summary>Lets the player fly to a place by himself, as fast as he can. The flight ends as he arrives, steers or is taken elsewhere.</summary>
    public event Func<Vector3, Lifetime>? FlightRequested;

    /// <summary>Every tick while the player steers, by whatever: a direction of up to <see cref="FullStick"/>, and none while he only presses.</summary>
    public event Action<Vector2>? JoystickMovePerformed;

    /// <summary>Every tick while the player steers, wherever to.</summary>
    public event Action? Steered;

    /// <summary>A press on the world, at a point of the screen.</summary>
    public event Action<Vector2>? ContactPerformed;

    /// <summary>The press has become a drag: it steers like a joystick that stands where it began.</summary>
    public event Action<Vector2>? DragBegun;

    public event Action? JoystickCancelled;

    /// <summary>Moves the point that the camera follows: to where, in how many seconds, and whether the ground is filled on the way.</summary>
    public event Action<Vector3, float, bool>? SetCameraPosition;

    /// <summary>He has set out on a <see cref="FlightRequested"/>.</summary>
    public event Action<Vector3>? FlyPerformed;

    /// <summary>The last flight leads to a spot that the player has chosen, as if he had steered there.</summary>
    public bool IsOwnWay { get; private set; }

    /// <summary>The layers that the camera shows unless a feature hides some.</summary>
    public uint CameraDefaultCullingMask { get; internal set; } = uint.MaxValue;

    public Ray? InvokeCameraRayRequested(Vector2 position) => CameraRayRequested?.Invoke(position);

    public Vector3? InvokeCameraFollowPositionRequested() => CameraFollowPositionRequested?.Invoke();

    /// <summary>How long the player flies to a place, as fast as he can; 0 when nobody knows.</summary>
    public float InvokeSecondsTo(Vector3 place) => SecondsToRequested?.Invoke(place) ?? 0;

    /// <summary>Where the player flies by himself; null while he steers or rests.</summary>
    public Vector3? InvokeFlightGoal() => FlightGoalRequested?.Invoke();

    public void InvokeJoystickMovePerformed(Vector2 direction)
    {
        if (direction != Vector2.Zero) Steered?.Invoke();
        JoystickMovePerformed?.Invoke(direction);
    }

    public void InvokeContactPerformed(Vector2 position) => ContactPerformed?.Invoke(position);

    public void InvokeDragBegun(Vector2 position) => DragBegun?.Invoke(position);

    public void InvokeJoystickCanceled() => JoystickCancelled?.Invoke();

    /// <inheritdoc cref="FlightRequested"/>
    public Lifetime? InvokeFly(Vector3 place, bool isOwnWay = false)
    {
        IsOwnWay = isOwnWay;
        var flight = FlightRequested?.Invoke(place);
        FlyPerformed?.Invoke(place);
        return flight;
    }

    /// <inheritdoc cref="SetCameraPosition"/>
    public void InvokeSetCameraPosition(Vector3 position, float cameraMovementDuration, bool updateTiles = true) =>
        SetCameraPosition?.Invoke(position, cameraMovementDuration, updateTiles);
}
