namespace Corvamere.Engine;

/// <summary>The circle that an entity with a <see cref="Transform"/> covers on the ground. Heights are ignored.</summary>
/// <param name="Radius">Radius at scale 1. It grows with the entity's scale.</param>
/// <param name="Category">Bits by which sensors and searches choose the circle.</param>
public readonly record struct ProximityCircle(float Radius, uint Category)
{
    public float Reach(in Transform at) => Radius * at.Scale;

    /// <summary>Returns whether the circle of an entity at this place overlaps another one around a point.</summary>
    public bool Touches(in Transform at, Vector3 point, float radius = 0)
    {
        var x = at.Position.X - point.X;
        var z = at.Position.Z - point.Z;
        var distance = Reach(at) + radius;
        return x * x + z * z < distance * distance;
    }
}
