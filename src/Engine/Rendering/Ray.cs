namespace Corvamere.Engine;

/// <summary>A straight line from a point; the direction has length 1.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    /// <summary>Where it meets the level plane at a height, or null when it never does.</summary>
    public Vector3? AtHeight(float height)
    {
        var way = (height - Origin.Y) / Direction.Y;
        return float.IsFinite(way) && way >= 0 ? Origin + Direction * way : null;
    }

    /// <summary>How far along it enters a ball, 0 if it starts inside, or null when it never does.</summary>
    public float? Meets(Vector3 centre, float radius)
    {
        var to = centre - Origin;
        var along = Vector3.Dot(to, Direction);
        var inside = radius * radius - (to - Direction * along).LengthSquared();
        if (inside < 0 || along + MathF.Sqrt(inside) < 0) return null;
        return Math.Max(0, along - MathF.Sqrt(inside));
    }
}
