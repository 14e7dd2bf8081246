namespace Corvamere.Engine;

public static class Bearing
{
    /// <summary>Things at multiples of this angle, in radians, are spread evenly around a point, whatever their number.</summary>
    public const float GoldenAngle = 2.399963f;

    /// <summary>Returns the horizontal direction at this angle, in radians from the x axis towards the z axis.</summary>
    public static Vector3 At(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector3(cos, 0, sin);
    }

    /// <summary>Returns the angle of a direction, which <see cref="At"/> turns back into the direction. The height doesn't matter.</summary>
    public static float Of(Vector3 way) => MathF.Atan2(way.Z, way.X);
}
