namespace Quenvell.Game;

/// <summary>
/// What a press does that the player holds still: it takes him there, as a click does. Once he moves the pointer he flies towards that until he lets go, and
/// so he does if he has been there for a moment: who holds until he has arrived wants to go no farther.
/// </summary>
public sealed class HeldFlight(CameraModel camera, CameraComponentData view, GameTime time)
{
    /// <summary>From the player to the pointer, in shares of the camera's distance: so near he rests, and so far away he has his full speed.</summary>
    private const float Rest = 0.02f, Full = 0.08f;

    private const double SecondsThere = 0.6;

    private bool _isLed;
    private double _leaving;

    public void Begin(Vector2 pointer)
    {
        _isLed = true;
        if (camera.InvokeCameraRayRequested(pointer)?.AtHeight(0) is { } place) camera.InvokeFly(place, isOwnWay: true);
    }

    /// <summary>Where he steers; nowhere while he is still led.</summary>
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
