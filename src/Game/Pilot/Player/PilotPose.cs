namespace Quenvell.Game;

/// <summary>Position, rotation and limbs of the pilot. Thrust is the strength of the flames, from 0 to 1.</summary>
public readonly record struct PilotPose(Vector3 Place, Quaternion Rotation, PilotLimbs Limbs, float Thrust)
{
    public static PilotPose Mix(in PilotPose from, in PilotPose to, float part) => new(
        Vector3.Lerp(from.Place, to.Place, part),
        Quaternion.Slerp(from.Rotation, to.Rotation, part),
        PilotLimbs.Mix(from.Limbs, to.Limbs, part),
        float.Lerp(from.Thrust, to.Thrust, part));
}
