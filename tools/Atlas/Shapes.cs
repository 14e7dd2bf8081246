using System.Numerics;

namespace Corvamere.Tools;

/// <summary>Distances to simple shapes, negative inside, on a square from -1 to 1 with y down.</summary>
internal static class Shapes
{
    /// <summary>Half the width of a normal line.</summary>
    public const float Stroke = 0.095f;

    public static float Ball(Vector2 p, float x, float y, float radius) => (p - new Vector2(x, y)).Length() - radius;

    public static float Ring(Vector2 p, float x, float y, float radius, float stroke = Stroke) => MathF.Abs(Ball(p, x, y, radius)) - stroke;

    public static float Line(Vector2 p, float fromX, float fromY, float toX, float toY, float stroke = Stroke)
    {
        var offset = p - new Vector2(fromX, fromY);
        var way = new Vector2(toX - fromX, toY - fromY);
        var share = Math.Clamp(Vector2.Dot(offset, way) / MathF.Max(way.LengthSquared(), 1e-6f), 0, 1);
        return (offset - way * share).Length() - stroke;
    }

    /// <summary>Lines through the points, which are given as x and y in turn.</summary>
    public static float Path(Vector2 p, float stroke, params float[] points)
    {
        var distance = float.MaxValue;
        for (var i = 0; i + 3 < points.Length; i += 2) distance = MathF.Min(distance, Line(p, points[i], points[i + 1], points[i + 2], points[i + 3], stroke));
        return distance;
    }

    /// <summary>A rounded rectangle around a point. Width and height are half of its size.</summary>
    public static float Rectangle(Vector2 p, float x, float y, float width, float height, float radius)
    {
        var q = Vector2.Abs(p - new Vector2(x, y)) - new Vector2(width - radius, height - radius);
        return MathF.Min(MathF.Max(q.X, q.Y), 0) + Vector2.Max(q, Vector2.Zero).Length() - radius;
    }

    public static float Frame(Vector2 p, float x, float y, float width, float height, float radius, float stroke = Stroke) =>
        MathF.Abs(Rectangle(p, x, y, width - stroke, height - stroke, radius)) - stroke;

    /// <summary>A filled polygon with rounded corners. The points are given as x and y in turn.</summary>
    public static float Polygon(Vector2 p, float radius, params float[] points)
    {
        var count = points.Length / 2;
        var nearest = float.MaxValue;
        var sign = 1;
        for (int i = 0, j = count - 1; i < count; j = i++)
        {
            var a = new Vector2(points[i * 2], points[i * 2 + 1]);
            var b = new Vector2(points[j * 2], points[j * 2 + 1]);
            var (edge, offset) = (b - a, p - a);
            nearest = MathF.Min(nearest, (offset - edge * Math.Clamp(Vector2.Dot(offset, edge) / edge.LengthSquared(), 0, 1)).LengthSquared());
            var below = p.Y >= a.Y;
            var above = p.Y < b.Y;
            var left = edge.X * offset.Y > edge.Y * offset.X;
            if ((below && above && left) || (!below && !above && !left)) sign = -sign;
        }

        return sign * MathF.Sqrt(nearest) - radius;
    }

    /// <summary>The outline of an ellipse. The distance is only approximate, which is enough for thin lines.</summary>
    public static float Ellipse(Vector2 p, float width, float height)
    {
        var length = (p / new Vector2(width, height)).Length();
        var slope = (p / new Vector2(width * width, height * height)).Length();
        return length * (length - 1) / MathF.Max(slope, 1e-4f);
    }

    public static float Join(params float[] distances) => distances.Min();

    /// <summary>The first shape without the second.</summary>
    public static float Cut(float shape, float away) => MathF.Max(shape, -away);

    public static Vector2 Turn(Vector2 p, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector2(p.X * cos + p.Y * sin, p.Y * cos - p.X * sin);
    }

    /// <summary>Repeats the part around the positive x axis this many times around the middle.</summary>
    public static Vector2 Fold(Vector2 p, int times)
    {
        var step = MathF.Tau / times;
        var angle = MathF.Atan2(p.Y, p.X);
        angle -= step * MathF.Round(angle / step);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * p.Length();
    }

    /// <summary>Mirrors the right half to the left.</summary>
    public static Vector2 Mirror(Vector2 p) => p with { X = MathF.Abs(p.X) };
}
