namespace Corvamere.Engine;

/// <summary>How an entity drifts and turns, in units and radians a second.</summary>
public struct Velocity(Vector3 linear, Vector3 angular = default)
{
    public Vector3 Linear = linear;
    public Vector3 Angular = angular;

    /// <summary>Changes the drift by a push; a heavy body feels it less.</summary>
    public void Push(Vector3 impulse, in Body body) => Linear += impulse * body.InverseMass;
}
