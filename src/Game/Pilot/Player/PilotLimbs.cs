namespace Quenvell.Game;

/// <summary>The rotations of head, arms and legs relative to the body.</summary>
public readonly record struct PilotLimbs(Quaternion Head, Quaternion LeftArm, Quaternion RightArm, Quaternion LeftLeg, Quaternion RightLeg)
{
    public static PilotLimbs Mix(in PilotLimbs from, in PilotLimbs to, float part) => new(
        Quaternion.Slerp(from.Head, to.Head, part),
        Quaternion.Slerp(from.LeftArm, to.LeftArm, part),
        Quaternion.Slerp(from.RightArm, to.RightArm, part),
        Quaternion.Slerp(from.LeftLeg, to.LeftLeg, part),
        Quaternion.Slerp(from.RightLeg, to.RightLeg, part));

    /// <summary>Returns the rotation that points a limb in this direction. Without a rotation it hangs down.</summary>
    public static Quaternion Towards(Vector3 direction)
    {
        var way = Vector3.Normalize(direction);
        var axis = Vector3.Cross(-Vector3.UnitY, way);
        return axis.LengthSquared() < 1e-6f
            ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Acos(Math.Clamp(-way.Y, -1, 1)));
    }
}
