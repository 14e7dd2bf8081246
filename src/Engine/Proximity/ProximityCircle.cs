namespace Corvamere.Engine;

/// <summary>What an entity with a <see cref="Transform"/> takes up on the ground; heights do not matter.</summary>
/// <param name="Radius">At scale 1; it grows with the entity.</param>
/// <param name="Category">The bits by which others look for it.</param>
public readonly record struct ProximityCircle(float Radius, uint Category)
{
    public float Reach(in Transform at) => Radius * at.Scale;

    /// <summary>Whether the circle of an entity at this place reaches another one around a point.</summary>
    public bool Touches(in Transform at, Vector3 point, float radius = 0)
    {
        var (x, z, distance) = (at.Position.X - point.X, at.Position.Z - point.Z, Reach(at) + radius);
        return x * x + z * z < distance * distance;
    }
}
