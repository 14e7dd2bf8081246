/*
 * Advances each drifting entity by one fixed step and then lets the balls bounce. Move damps,
 * shifts and turns the entities of one archetype and hands each resulting ball to the collision
 * solver. Solve changes only the solver's own copies of the velocities, which Update then writes
 * back. A bounce therefore shows in the positions from the next step on.
 */
namespace Corvamere.Engine;

/// <summary>Moves all bodies by one step. Systems that change velocities run before this one, and systems that need positions after it.</summary>
[RunsIn(SystemGroup.FixedStep), Reads<Body>, Writes<Transform>, Writes<Velocity>]
public sealed class PhysicsSystem(World world, FixedStep step) : IWorldSystem
{
    private readonly Query _drifting = world.Query<Body, Velocity, Transform>();
    private readonly Collisions _collisions = new();

    public void Update()
    {
        // This must come before Move, because Add stores balls without checking for room.
        _collisions.Begin(_drifting.Count);
        foreach (var archetype in _drifting) Move(archetype.Span<Body>(), archetype.Span<Velocity>(), archetype.Span<Transform>());
        if (!_collisions.Solve()) return;
        // Balls have no id, only the order in which Move added them, so this loop must visit the
        // entities in the same order.
        var at = 0;
        foreach (var archetype in _drifting)
        {
            foreach (ref var velocity in archetype.Span<Velocity>()) (velocity.Linear.X, velocity.Linear.Z) = _collisions.VelocityOf(at++);
        }
    }

    private void Move(ReadOnlySpan<Body> bodies, Span<Velocity> velocities, Span<Transform> transforms)
    {
        for (var i = 0; i < bodies.Length; i++)
        {
            ref var linear = ref velocities[i].Linear;
            ref var transform = ref transforms[i];
            // The clamp lets strong damping stop a ball but not reverse it.
            linear *= 1 - Math.Clamp(bodies[i].Damping * step.Seconds, 0, 1);
            transform.Position += linear.Flat() * step.Seconds;
            transform.Rotation = Turn(transform.Rotation, velocities[i].Angular * (step.Seconds / 2));
            _collisions.Add(transform.Position, linear, bodies[i].Radius * transform.Scale, bodies[i].InverseMass);
        }
    }

    /// <summary>An approximation that is accurate enough for the small rotation of one step.</summary>
    private static Quaternion Turn(Quaternion rotation, Vector3 half) =>
        half == Vector3.Zero ? rotation : Quaternion.Normalize(rotation + new Quaternion(half, 0) * rotation);
}
