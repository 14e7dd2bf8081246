using System.Numerics;

namespace Corvamere.Tools;

/// <summary>Parts of the coloured icons. They return a premultiplied colour at a point of a square from -1 to 1, with y pointing down.</summary>
internal static class Paint
{
    private static readonly Vector3 Light = new(-0.46f, -0.62f, 0.64f);
    private static readonly Vector3 Shade = new(0.38f, 0.30f, 0.52f);

    public static Vector3 Rgb(uint rgb) => new Vector3(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255) / 255;

    public static float Clamp(float value) => Math.Clamp(value, 0, 1);

    public static float Smooth(float from, float to, float value)
    {
        var t = Clamp((value - from) / (to - from));
        return t * t * (3 - 2 * t);
    }

    public static float Spot(Vector2 p, float x, float y, float sharpness) => MathF.Exp(-(p - new Vector2(x, y)).LengthSquared() * sharpness);

    public static Vector4 Solid(Vector3 colour, float cover) => new(colour * cover, cover);

    public static Vector4 Over(Vector4 top, Vector4 below) => top + below * (1 - top.W);

    /// <summary>Additive light. It also covers a little, so that it is visible on bright ground.</summary>
    public static Vector4 Glow(Vector2 p, Vector3 colour, float strength, float radius = 1)
    {
        var d = Clamp(1 - p.Length() / radius);
        return new Vector4(colour, 0.45f) * (d * d * strength);
    }

    /// <summary>A glossy ball lit from the upper left.</summary>
    public static Vector4 Ball(Vector2 p, float x, float y, float radius, Vector3 colour)
    {
        var q = (p - new Vector2(x, y)) / radius;
        var cover = Edge(q.Length() - 1, radius);
        return cover <= 0 ? Vector4.Zero : Solid(Vector3.Lerp(Body(q, colour), Vector3.One, Shine(q)), cover);
    }

    public static float Shine(Vector2 q) => 0.92f * Spot(q, -0.34f, -0.40f, 11);

    public static Vector3 Body(Vector2 q, Vector3 colour)
    {
        var normal = new Vector3(q, MathF.Sqrt(MathF.Max(0, 1 - q.LengthSquared())));
        var light = Clamp(Vector3.Dot(normal, Light) * 0.55f + 0.45f);
        return Vector3.Lerp(colour * Shade, colour, light * 1.1f) + colour * (0.35f * MathF.Pow(1 - normal.Z, 2.5f) * Clamp(normal.Y + 0.4f));
    }

    /// <summary>Opacity at a distance from an outline. The distance is given in radii.</summary>
    public static float Edge(float distance, float radius = 1) => Clamp(0.5f - distance * radius * Picture.Unit);
}
