namespace Quenvell.Game;

/// <summary>How the astronaut holds himself: he turns to where he flies, leans into it, and his thrusters answer.</summary>
public sealed class PilotMotion
{
    private const float FullSpeed = 60;
    private const float MostLean = 0.62f;
    private const float MostRoll = 0.55f;

    // Shares of the way that are made in one tick.
    private const float Turning = 0.14f;
    private const float Leaning = 0.10f;

    private float _yaw = MathF.PI * 1.25f;
    private float _lean;
    private float _roll;

    public PilotPose Before { get; private set; }

    public PilotPose Now { get; private set; }

    /// <summary>Stands there at once.</summary>
    public void Jump(Vector3 place)
    {
        (_lean, _roll) = (0, 0);
        Before = Now = new PilotPose(place, Turn(), 0.25f);
    }

    /// <summary>Call it once a tick with where he is now and how fast he flies, in units a second.</summary>
    public void Tick(Vector3 place, Vector3 velocity)
    {
        var speed = velocity.Length();
        var part = Math.Min(1, speed / FullSpeed);
        var turn = speed > 1 ? MathF.IEEERemainder(MathF.Atan2(velocity.X, velocity.Z) - _yaw, MathF.Tau) * Turning : 0;
        _yaw += turn;
        _lean = float.Lerp(_lean, part * MostLean, Leaning);
        _roll = float.Lerp(_roll, Math.Clamp(-turn * 9, -1, 1) * part * MostRoll, Leaning);
        Before = Now;
        Now = new PilotPose(place, Turn(), float.Lerp(Now.Thrust, 0.25f + 0.75f * part, Leaning));
    }

    private Quaternion Turn() =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitY, _yaw) * Quaternion.CreateFromAxisAngle(Vector3.UnitX, _lean) * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, _roll);
}
