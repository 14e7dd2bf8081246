/*
 * Places an entity by position, rotation and one scale for all axes; Mix blends each of the three
 * separately.
 */
namespace Corvamere.Engine;

public struct Transform(Vector3 position, Quaternion rotation, float scale)
{
    public Vector3 Position = position;
    public Quaternion Rotation = rotation;
    public float Scale = scale;

    public Transform(Vector3 position, float scale = 1) : this(position, Quaternion.Identity, scale)
    {
    }

    /// <summary>
    /// Differs from default, whose scale is 0 and whose rotation is all zeros instead of no turn.
    /// </summary>
    public static Transform Identity => new(Vector3.Zero);

    /// <summary>Returns the transform between two ticks.</summary>
    public static Transform Mix(in Transform from, in Transform to, float part) =>
        new(Vector3.Lerp(from.Position, to.Position, part), Quaternion.Slerp(from.Rotation, to.Rotation, part), float.Lerp(from.Scale, to.Scale, part));
}
