namespace Quenvell.Game;

/// <summary>
/// How the astronaut holds himself. He leans into his flight and stretches out along it, but never turns his back on the
/// one who watches: his face is what one likes.
/// </summary>
public sealed class PilotMotion
{
    /// <summary>All swings below have tenths as their speed, so together they begin anew after this time.</summary>
    private const float SecondsToRepeat = 10 * MathF.Tau;

    private const float FullSpeed = 60;

    /// <summary>The yaw with which he faces the camera.</summary>
    public const float Front = MathF.PI * 1.25f;

    // How much of the turn away from the camera body and head make.
    private const float BodyTurn = 0.60f;
    private const float HeadTurn = 0.36f;

    // Shares of the way that are made in one tick.
    private const float Turning = 0.13f;
    private const float Leaning = 0.10f;

    private readonly PilotGestures _gestures = new();
    private float _seconds;
    private float _heading = 0.6f;
    private Vector3 _flight;

    public PilotPose Before { get; private set; }

    public PilotPose Now { get; private set; }

    /// <summary>What he turns to while he hovers, 0 being the camera, less what is to its right. Else he looks a little aside.</summary>
    public float? Gaze { get; set; }

    /// <summary>Stands there at once.</summary>
    public void Jump(Vector3 place)
    {
        _flight = default;
        Before = Now = PoseAt(place, 0.25f);
    }

    /// <summary>Shows that he is glad.</summary>
    public void Cheer() => _gestures.Cheer();

    /// <summary>Call it once a tick with where he is now and how fast he flies, in units a second.</summary>
    public void Tick(Vector3 place, Vector3 velocity)
    {
        var speed = velocity.Length();
        var part = Math.Min(1, speed / FullSpeed);
        _seconds = (_seconds + GameTime.TickSeconds) % SecondsToRepeat;
        _gestures.Tick(speed < 2);
        if (speed > 4) _heading = float.Lerp(_heading, HeadingOf(velocity), Turning);
        else _heading = float.Lerp(_heading, Gaze ?? MathF.CopySign(0.6f, _heading), Turning * 0.2f);
        _flight = Vector3.Lerp(_flight, speed > 0.1f ? velocity * (part / speed) : default, Leaning);
        Before = Now;
        Now = PoseAt(place, float.Lerp(Now.Thrust, 0.25f + 0.75f * part, Leaning));
    }

    /// <summary>The way he flies, 0 being towards the camera. Straight away from it he keeps the side that he shows.</summary>
    private float HeadingOf(Vector3 velocity)
    {
        var heading = MathF.IEEERemainder(MathF.Atan2(velocity.X, velocity.Z) - Front, MathF.Tau);
        var isOverShoulder = MathF.Abs(heading) > 2.5f && heading * _heading < 0 && MathF.Abs(_heading) > 0.8f;
        return isOverShoulder ? MathF.CopySign(MathF.PI, _heading) : heading;
    }

    private PilotPose PoseAt(Vector3 place, float thrust)
    {
        var (aside, away) = (Vector3.Dot(_flight, CameraGround.Right), Vector3.Dot(_flight, CameraGround.Ahead));
        // Towards the camera he must not bow, or only his helmet would be seen.
        var lean = CameraGround.Right * (0.55f * aside) + CameraGround.Ahead * (0.16f + (away > 0 ? 0.42f : 0.12f) * away);
        var body = Tilt(lean) * Yaw(_heading * BodyTurn + _gestures.Spin);
        var joy = _gestures.Joy;
        return new PilotPose(place + new Vector3(0, 3 * joy, 0), body, LimbsFor(body, joy), thrust);
    }

    private PilotLimbs LimbsFor(Quaternion body, float joy)
    {
        var toBody = Quaternion.Inverse(body);
        var flight = Vector3.Transform(_flight, toBody);
        var glance = 0.12f * MathF.Sin(_seconds * 0.7f) * (1 - _flight.Length());
        var head = toBody * Tilt(CameraGround.Ahead * 0.10f) * Yaw(_heading * HeadTurn + glance + _gestures.Spin);
        return new PilotLimbs(
            Quaternion.Slerp(Quaternion.Identity, head, 0.85f),
            Arm(1, flight, joy, 0),
            Arm(-1, flight, joy, _gestures.Wave),
            Leg(1, flight),
            Leg(-1, flight));
    }

    /// <summary>The arm that is seen reaches out to where he flies, the other one trails.</summary>
    private Quaternion Arm(float side, Vector3 flight, float joy, float wave)
    {
        var speed = Math.Min(1, flight.Length());
        var sway = 0.10f * MathF.Sin(_seconds * 2.1f + side);
        var rest = new Vector3(side * 0.78f, -0.55f + sway, 0.25f);
        var leads = Math.Clamp(0.5f - 1.5f * flight.X * side, 0, 1) * speed;
        var reach = flight * 0.9f + new Vector3(side * 0.75f, 0.6f, 0);
        var trail = new Vector3(side * 0.75f, -0.6f, 0) - flight * 0.55f;
        var way = Vector3.Lerp(Vector3.Lerp(rest, trail, speed), reach, leads);
        way = Vector3.Lerp(way, new Vector3(side * 0.8f, 0.9f + 2 * sway, 0.35f), joy);
        return PilotLimbs.Towards(Vector3.Lerp(way, new Vector3(side * (0.75f + 0.45f * MathF.Sin(_seconds * 11)), 0.85f, 0.3f), wave));
    }

    private Quaternion Leg(float side, Vector3 flight)
    {
        var kick = 0.13f * MathF.Sin(_seconds * 2.6f + side * 1.4f);
        return PilotLimbs.Towards(new Vector3(side * 0.16f, -1, -0.10f + kick) - flight * 0.55f);
    }

    private static Quaternion Yaw(float turn) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, Front + turn);

    /// <summary>Leans what stands upright towards a direction, by its length.</summary>
    private static Quaternion Tilt(Vector3 way) =>
        way.LengthSquared() < 1e-6f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way)), way.Length());
}
