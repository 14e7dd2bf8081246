namespace Quenvell.Game;

/// <summary>
/// The flight that starts when the player holds a press without moving the pointer. The pilot flies to the pressed place. After the pointer moves, or shortly
/// after the arrival, the pilot follows the pointer until the press ends.
/// </summary>
public sealed class HeldFlight(CameraModel camera, CameraComponentData view, GameTime time)
{
    /// <summary>
    /// Distances from the pilot to the pointer, as shares of the camera's distance. The pilot rests up to the first and has full speed from the second.
    /// </summary>
    private const float Rest = 0.02f, Full = 0.08f;

    private const double SecondsThere = 0.6;

    private bool _isLed;
    private double _leaving;

    public void Begin(Vector2 pointer)
    {
        _isLed = true;
        if (camera.InvokeCameraRayRequested(pointer)?.AtHeight(0) is { } place) camera.InvokeFly(place, isOwnWay: true);
    }

    /// <summary>Returns the direction of steering. It is zero while the pilot still flies to the pressed place.</summary>
    public Vector2 DirectionTo(Vector2 pointer, bool hasMoved)
    {
        if (camera.InvokeFlightGoal() is not null) _leaving = time.Elapsed + SecondsThere;
        _isLed &= !hasMoved && time.Elapsed < _leaving;
        var player = view.CameraCenterPosition + PlayerCharacterMovementSystem.FromCameraCenter;
        if (_isLed || camera.InvokeCameraRayRequested(pointer) is not { } ray || ray.AtHeight(player.Y) is not { } place) return Vector2.Zero;
        var way = new Vector2(Vector3.Dot(place - player, CameraGround.Right), Vector3.Dot(place - player, CameraGround.Ahead));
        var share = way.Length() / Vector3.Distance(ray.Origin, place);
        return share <= Rest ? Vector2.Zero : Vector2.Normalize(way) * Math.Min(1, (share - Rest) / (Full - Rest));
    }
}
