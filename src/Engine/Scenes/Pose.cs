namespace Corvamere.Engine;

public readonly record struct Pose(Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    public static readonly Pose Identity = new(Vector3.Zero, Quaternion.Identity, Vector3.One);

    public static Pose Mix(in Pose from, in Pose to, float part) => new(
        Vector3.Lerp(from.Position, to.Position, part),
        Quaternion.Slerp(from.Rotation, to.Rotation, part),
        Vector3.Lerp(from.Scale, to.Scale, part));

    /// <summary>Converts a pose relative to a parent to the space in which the parent's own pose is given.</summary>
    public Pose Within(in Pose parent) => new(
        parent.Position + Vector3.Transform(Position * parent.Scale, parent.Rotation),
        parent.Rotation * Rotation,
        Scale * parent.Scale);

    public Vector3 ToLocal(Vector3 point) => Vector3.Transform(point - Position, Quaternion.Inverse(Rotation)) / Scale;
}
