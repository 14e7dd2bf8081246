namespace Quenvell.Game;

/// <summary>
/// Calculates the pilot's pose. The pilot leans in the direction of flight, but never turns away from the camera completely, so that the face stays visible.
/// </summary>
public sealed class PilotMotion
{
    /// <summary>Time after which all movements repeat. Their speeds are multiples of a tenth, so they fit into this time.</summary>
    private const float SecondsToRepeat = 10 * MathF.Tau;

    private const float FullSpeed = 60;

    /// <summary>The yaw with which the pilot faces the camera.</summary>
    public const float Front = MathF.PI * 1.25f;

    // Shares of the pilot's turn away from the camera for body and head.
    private const float BodyTurn = 0.60f;
    private const float HeadTurn = 0.36f;

    // Shares of the remaining change that are made per tick.
    private const float Turning = 0.13f;
    private const float Leaning = 0.10f;

    private float _seconds;
    private float _heading = 0.6f;
    private Vector3 _flight;

    public PilotPose Before { get; private set; }

    public PilotPose Now { get; private set; }

    /// <summary>Places the pilot without a movement.</summary>
    public void Jump(Vector3 place)
    {
        _flight = default;
        Before = Now = PoseAt(place, 0.25f);
    }

    /// <summary>Must be called once per tick. The velocity is in units per second.</summary>
    public void Tick(Vector3 place, Vector3 velocity)
    {
        var speed = velocity.Length();
        var part = Math.Min(1, speed / FullSpeed);
        _seconds = (_seconds + GameTime.TickSeconds) % SecondsToRepeat;
        if (speed > 4) _heading = float.Lerp(_heading, HeadingOf(velocity), Turning);
        else _heading = float.Lerp(_heading, MathF.CopySign(0.6f, _heading), Turning * 0.2f); // A hovering pilot looks slightly to one side.
        _flight = Vector3.Lerp(_flight, speed > 0.1f ? velocity * (part / speed) : default, Leaning);
        Before = Now;
        Now = PoseAt(place, float.Lerp(Now.Thrust, 0.25f + 0.75f * part, Leaning));
    }

    /// <summary>
    /// Direction of flight relative to the camera, where 0 is towards the camera. When flying straight away from it, the pilot keeps showing the same side.
    /// </summary>
    private float HeadingOf(Vector3 velocity)
    {
        var heading = MathF.IEEERemainder(MathF.Atan2(velocity.X, velocity.Z) - Front, MathF.Tau);
        var isOverShoulder = MathF.Abs(heading) > 2.5f && heading * _heading < 0 && MathF.Abs(_heading) > 0.8f;
        return isOverShoulder ? MathF.CopySign(MathF.PI, _heading) : heading;
    }

    private PilotPose PoseAt(Vector3 place, float thrust)
    {
        var (aside, away) = (Vector3.Dot(_flight, CameraGround.Right), Vector3.Dot(_flight, CameraGround.Ahead));
        // Leaning towards the camera would show only the helmet.
        var lean = CameraGround.Right * (0.55f * aside) + CameraGround.Ahead * (0.16f + (away > 0 ? 0.42f : 0.12f) * away);
        var body = Tilt(lean) * Yaw(_heading * BodyTurn);
        return new PilotPose(place, body, LimbsFor(body), thrust);
    }

    private PilotLimbs LimbsFor(Quaternion body)
    {
        var toBody = Quaternion.Inverse(body);
        var flight = Vector3.Transform(_flight, toBody);
        var glance = 0.12f * MathF.Sin(_seconds * 0.7f) * (1 - _flight.Length());
        var head = toBody * Tilt(CameraGround.Ahead * 0.10f) * Yaw(_heading * HeadTurn + glance);
        return new PilotLimbs(
            Quaternion.Slerp(Quaternion.Identity, head, 0.85f),
            Arm(1, flight),
            Arm(-1, flight),
            Leg(1, flight),
            Leg(-1, flight));
    }

    /// <summary>The visible arm points in the direction of flight, and the other one points back.</summary>
    private Quaternion Arm(float side, Vector3 flight)
    {
        var speed = Math.Min(1, flight.Length());
        var sway = 0.10f * MathF.Sin(_seconds * 2.1f + side);
        var rest = new Vector3(side * 0.78f, -0.55f + sway, 0.25f);
        var leads = Math.Clamp(0.5f - 1.5f * flight.X * side, 0, 1) * speed;
        var reach = flight * 0.9f + new Vector3(side * 0.75f, 0.6f, 0);
        var trail = new Vector3(side * 0.75f, -0.6f, 0) - flight * 0.55f;
        return PilotLimbs.Towards(Vector3.Lerp(Vector3.Lerp(rest, trail, speed), reach, leads));
    }

    private Quaternion Leg(float side, Vector3 flight)
    {
        var kick = 0.13f * MathF.Sin(_seconds * 2.6f + side * 1.4f);
        return PilotLimbs.Towards(new Vector3(side * 0.16f, -1, -0.10f + kick) - flight * 0.55f);
    }

    private static Quaternion Yaw(float turn) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, Front + turn);

    /// <summary>Returns a rotation that leans an upright object in this direction. The length is the angle in radians.</summary>
    private static Quaternion Tilt(Vector3 way) =>
        way.LengthSquared() < 1e-6f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way)), way.Length());
}
