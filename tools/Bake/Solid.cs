using Corvamere.Engine;
using Jitter2.Dynamics;

namespace Corvamere.Bake;

/// <summary>A body in a <see cref="PhysicsSpace"/>.</summary>
public sealed class Solid
{
    internal Solid(RigidBody body) => Body = body;

    public Transform Place
    {
        get => new(Body.Position, Body.Orientation, 1);
        set => (Body.Position, Body.Orientation) = (value.Position, value.Rotation);
    }

    public Velocity Velocity
    {
        get => new(Body.Velocity, Body.AngularVelocity);
        set => (Body.Velocity, Body.AngularVelocity) = (value.Linear, value.Angular);
    }

    /// <summary>How strongly the body bounces, from 0 to 1.</summary>
    public float Bounce
    {
        get => Body.Restitution;
        set => Body.Restitution = value;
    }

    internal RigidBody Body { get; }

    internal bool IsGone { get; set; }

    /// <summary>Whether the body neither moves nor turns faster than this.</summary>
    public bool IsAtRest(float speed = 0.05f) => Velocity.Linear.Length() + Velocity.Angular.Length() <= speed;
}
