using System.Numerics;
using Corvamere.Engine;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Corvamere.Bake;

/// <summary>A small physics world for things that fall and roll, such as dice. Creating one takes some milliseconds, so it should be reused.</summary>
public sealed class PhysicsSpace : IDisposable
{
    private const float LongestStep = 1 / 120f;

    private readonly Jitter2.World _space = new() { SolveMode = Jitter2.SolveMode.Deterministic };

    public PhysicsSpace(Vector3 gravity) => _space.Gravity = gravity;

    public Solid AddBox(Vector3 size, in Transform at, float mass = 1) => Add(new BoxShape(size), at, mass);

    /// <summary>Adds a floor or wall, which never moves.</summary>
    public Solid AddWall(Vector3 size, in Transform at)
    {
        var wall = AddBox(size, at);
        wall.Body.MotionType = MotionType.Static;
        return wall;
    }

    /// <summary>Does nothing if the solid is already removed.</summary>
    public void Remove(Solid solid)
    {
        if (solid.IsGone) return;
        solid.IsGone = true;
        _space.Remove(solid.Body);
    }

    public void Step(float seconds)
    {
        var steps = Math.Max(1, (int)MathF.Ceiling(seconds / LongestStep - 0.001f));
        for (var i = 0; i < steps; i++) _space.Step(seconds / steps, multiThread: false);
    }

    public void Dispose() => _space.Dispose();

    private Solid Add(RigidBodyShape shape, in Transform at, float mass)
    {
        var body = _space.CreateRigidBody();
        body.AddShape(shape);
        body.SetMassInertia(mass);
        return new Solid(body) { Place = at };
    }
}
