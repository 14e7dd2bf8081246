namespace Corvamere.Engine;

/// <summary>Speed of an entity's movement and rotation, in units and radians per second.</summary>
public struct Velocity(Vector3 linear, Vector3 angular = default)
{
    public Vector3 Linear = linear;
    public Vector3 Angular = angular;
}
