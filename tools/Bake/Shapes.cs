using System.Numerics;

namespace Corvamere.Bake;

/// <summary>Distances to the surfaces of simple bodies around the origin.</summary>
internal static class Shapes
{
    public static Vector3 Paint(uint rgb) => new Vector3(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255) / 255;

    public static float Sphere(Vector3 p, float radius) => p.Length() - radius;

    /// <summary>Half sizes, edges rounded so far.</summary>
    public static float Box(Vector3 p, Vector3 half, float edge)
    {
        var q = Vector3.Abs(p) - half + new Vector3(edge);
        return Vector3.Max(q, Vector3.Zero).Length() + MathF.Min(MathF.Max(q.X, MathF.Max(q.Y, q.Z)), 0) - edge;
    }

    /// <summary>A rod that may grow thinner from one end to the other.</summary>
    public static float Capsule(Vector3 p, Vector3 from, Vector3 to, float fromRadius, float toRadius)
    {
        var (way, at) = (to - from, p - from);
        var part = Math.Clamp(Vector3.Dot(at, way) / way.LengthSquared(), 0, 1);
        return (at - way * part).Length() - float.Lerp(fromRadius, toRadius, part);
    }

    /// <summary>A level ring.</summary>
    public static float Torus(Vector3 p, float radius, float thickness) => new Vector2(Flat(p) - radius, p.Y).Length() - thickness;

    public static float Ellipsoid(Vector3 p, Vector3 radii)
    {
        var near = (p / radii).Length();
        return near * (near - 1) / MathF.Max((p / (radii * radii)).Length(), 1e-5f);
    }

    /// <summary>What both have in common, with a rounded edge.</summary>
    public static float Both(float a, float b, float edge)
    {
        var part = Math.Clamp(0.5f - 0.5f * (b - a) / edge, 0, 1);
        return float.Lerp(b, a, part) + edge * part * (1 - part);
    }

    /// <summary>Turns every point into the first of so many equal slices, so that one part stands for all.</summary>
    public static Vector3 Repeat(Vector3 p, int times)
    {
        var slice = MathF.Tau / times;
        var turn = MathF.Atan2(p.Z, p.X);
        turn -= slice * MathF.Round(turn / slice);
        return new Vector3(MathF.Cos(turn) * Flat(p), p.Y, MathF.Sin(turn) * Flat(p));
    }

    /// <summary>Both sides from one.</summary>
    public static Vector3 Mirror(Vector3 p) => p with { X = MathF.Abs(p.X) };

    /// <summary>How far a point is from the upright axis.</summary>
    public static float Flat(Vector3 p) => new Vector2(p.X, p.Z).Length();
}
