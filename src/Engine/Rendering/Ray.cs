namespace Corvamere.Engine;

/// <summary>A straight line that starts at a point. The direction has a length of 1.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    /// <summary>Returns where the ray meets a horizontal plane, or null if it never does.</summary>
    public Vector3? AtHeight(float height)
    {
        var way = (height - Origin.Y) / Direction.Y;
        return float.IsFinite(way) && way >= 0 ? Origin + Direction * way : null;
    }

    /// <summary>Returns the distance at which the ray enters a sphere, 0 if it starts inside, or null if it misses the sphere.</summary>
    public float? Meets(Vector3 centre, float radius)
    {
        var to = centre - Origin;
        var along = Vector3.Dot(to, Direction);
        var inside = radius * radius - (to - Direction * along).LengthSquared();
        if (inside < 0 || along + MathF.Sqrt(inside) < 0) return null;
        return Math.Max(0, along - MathF.Sqrt(inside));
    }
}
