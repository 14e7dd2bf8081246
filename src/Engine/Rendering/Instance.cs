namespace Corvamere.Engine;

/// <summary>One drawn copy of a mesh: sixteen numbers that reach the vertex shader as <c>a</c>, <c>b</c>, <c>c</c> and <c>d</c>.</summary>
public record struct Instance(Vector4 A, Vector4 B, Vector4 C, Vector4 D)
{
    /// <summary>A solid in its place, with a tint whose last number makes it glow.</summary>
    public static Instance Model(in Matrix4x4 m, Vector4 tint) => new(
        new Vector4(m.M11, m.M21, m.M31, m.M41),
        new Vector4(m.M12, m.M22, m.M32, m.M42),
        new Vector4(m.M13, m.M23, m.M33, m.M43),
        tint);

    public static Instance Model(in Matrix4x4 m) => Model(m, new Vector4(1, 1, 1, 0));

    /// <summary>A picture that faces the camera. Glow, phase and the two free numbers mean what the material makes of them.</summary>
    public static Instance Sprite(Vector3 centre, float radius, Vector3 colour, float glow = 1, float phase = 0, Vector4 free = default) =>
        new(new Vector4(centre, radius), new Vector4(colour, glow), new Vector4(phase, 0, 0, 0), free);

    /// <summary>A mark that lies on the ground.</summary>
    public static Instance Mark(Vector3 centre, float radius, Vector3 colour, float strength = 1, float phase = 0, Vector4 free = default) =>
        new(new Vector4(centre, radius), new Vector4(colour, strength), new Vector4(phase, 0, 0, 0), free);

    /// <summary>A band of light between two points.</summary>
    public static Instance Strand(Vector3 from, Vector3 to, float halfWidth, Vector3 fromColour, Vector3 toColour, float strength = 1, float phase = 0) =>
        new(new Vector4(from, halfWidth), new Vector4(fromColour, strength), new Vector4(toColour, phase), new Vector4(to - from, 0));
}
