/*
 * Sets up a Jitter2 solid as a sphere for one entity and remembers the body and scale used, so
 * that IsFor can tell whether the solid still matches.
 */
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Corvamere.Engine;

/// <summary>The solid that physics keeps for an entity, and what it was made for.</summary>
internal readonly struct BodyLink
{
    private const MotionAxes InThePlane = MotionAxes.LinearX | MotionAxes.LinearZ | MotionAxes.Angular;

    public readonly RigidBody Solid;
    private readonly Body _body;
    private readonly float _scale;

    public BodyLink(RigidBody solid, in Body body, float scale, float stepSeconds)
    {
        (Solid, _body, _scale) = (solid, body, scale);
        // A solid that already has a shape keeps it and only gets the new radius.
        if (solid.Shapes.Count == 0) solid.AddShape(new SphereShape(body.Radius * scale));
        ((SphereShape)solid.Shapes[0]).Radius = body.Radius * scale;
        solid.MotionType = body.InverseMass > 0 ? MotionType.Dynamic : MotionType.Kinematic;
        // An inverse mass of 0 has no finite mass, so the division is skipped.
        if (body.InverseMass > 0) solid.SetMassInertia(1 / body.InverseMass);
        solid.AllowedMotion = InThePlane;
        // Damping 0.5 with a step of 0.02 seconds gives 0.01 per step.
        solid.Damping = (Math.Clamp(body.Damping * stepSeconds, 0, 1), 0);
        solid.Friction = 0;
        solid.Restitution = 1;
    }

    public bool IsFor(in Body body, float scale) => body == _body && scale == _scale;
}
