namespace Quenvell.Game;

/// <summary>The poses of an unconscious pilot, who tumbles first and then hardly moves.</summary>
public static class LimpPilot
{
    private const float SecondsToSettle = 2.6f;

    /// <summary>Strength of the tumbling after so many seconds, from 1 to 0.</summary>
    public static float Tumble(float age) => Math.Clamp(1 - age / SecondsToSettle, 0, 1);

    /// <param name="facing">Yaw with which the pilot faces the camera.</param>
    /// <param name="age">Seconds since the pilot lost consciousness.</param>
    public static PilotPose PoseAt(Vector3 place, float facing, float age)
    {
        var tumble = Tumble(age);
        var sway = 0.15f * MathF.Sin(age * 1.1f);
        var turn = 0.35f * MathF.Sin(age * 0.5f) + 2.4f * tumble * tumble;
        var limbs = new PilotLimbs(
            Quaternion.CreateFromYawPitchRoll(0.25f, 0.30f + sway, 0.2f),
            PilotLimbs.Towards(new Vector3(0.9f, 0.35f + sway, 0.25f)),
            PilotLimbs.Towards(new Vector3(-0.9f, 0.15f - sway, 0.35f)),
            PilotLimbs.Towards(new Vector3(0.35f, -0.9f, 0.35f + sway)),
            PilotLimbs.Towards(new Vector3(-0.25f, -0.9f, -0.25f)));
        return new PilotPose(
            place + new Vector3(0, 1.2f * MathF.Sin(age * 0.8f), 0),
            Quaternion.CreateFromYawPitchRoll(facing + 0.3f * MathF.Sin(age * 0.37f), 0.35f, 0.5f + turn), limbs, 0);
    }
}
