namespace Corvamere.Engine;

/// <summary>Direction, limited length and horizontal part of vectors.</summary>
public static class Directions
{
    private const float Nothing = 1e-10f;

    /// <summary>Returns the vector with a length of 1, or <paramref name="otherwise"/> if it is too short to have a direction.</summary>
    public static Vector3 Direction(this Vector3 way, Vector3 otherwise = default) =>
        way.LengthSquared() > Nothing ? Vector3.Normalize(way) : otherwise;

    /// <inheritdoc cref="Direction(Vector3, Vector3)"/>
    public static Vector2 Direction(this Vector2 way) => way.LengthSquared() > Nothing ? Vector2.Normalize(way) : default;

    /// <summary>Returns the vector without its height. For a position, this is the place on the ground below it.</summary>
    public static Vector3 Flat(this Vector3 way) => way with { Y = 0 };

    /// <summary>Returns the vector, shortened if it is longer than this length.</summary>
    public static Vector3 AtMost(this Vector3 way, float length) =>
        way.LengthSquared() > length * length ? Vector3.Normalize(way) * length : way;

    /// <inheritdoc cref="AtMost(Vector3, float)"/>
    public static Vector2 AtMost(this Vector2 way, float length) =>
        way.LengthSquared() > length * length ? Vector2.Normalize(way) * length : way;
}
