namespace Quenvell.Game;

/// <summary>Where the astronaut is, how he is turned, and how strongly he flies, from 0 to 1.</summary>
public readonly record struct PilotPose(Vector3 Place, Quaternion Rotation, float Thrust)
{
    public static PilotPose Mix(in PilotPose from, in PilotPose to, float part) => new(
        Vector3.Lerp(from.Place, to.Place, part),
        Quaternion.Slerp(from.Rotation, to.Rotation, part),
        float.Lerp(from.Thrust, to.Thrust, part));
}
