using Jitter2;
using Jitter2.LinearMath;

namespace Corvamere.Engine;

/// <summary>Moves all drifting bodies by one step. What changes velocities runs before it, what looks at places after it.</summary>
[RunsIn(SystemGroup.FixedStep), Reads<Body>, Writes<Transform>, Writes<Velocity>]
public sealed class PhysicsSystem : IWorldSystem, IDisposable
{
    private readonly World _world;
    private readonly FixedStep _step;

    /// <summary>Made when the first body comes, since that would take a good part of the program's start.</summary>
    private readonly Lazy<Jitter2.World> _space = new(static () => new()
    {
        Gravity = default,
        SubstepCount = 1,
        SolverIterations = (4, 2),
        AllowDeactivation = false,
        SolveMode = SolveMode.Deterministic,
    });

    private readonly Query _linked, _unlinked;
    private int _bodies;

    public PhysicsSystem(World world, FixedStep step)
    {
        (_world, _step) = (world, step);
        var complete = world.Query<Body, Velocity, Transform>();
        _linked = complete.With<BodyLink>();
        _unlinked = complete.Without<BodyLink>();
    }

    public void Update()
    {
        if (_linked.Count != _bodies) RemoveLeftBodies();
        if (!_unlinked.IsEmpty) MakeBodies();
        if (_bodies == 0) return;
        TakeIn();
        _space.Value.Step(_step.Seconds, multiThread: false);
        GiveBack();
    }

    public void Dispose()
    {
        if (_space.IsValueCreated) _space.Value.Dispose();
    }

    private void MakeBodies()
    {
        foreach (var entity in _unlinked.InOrder())
        {
            var solid = _space.Value.CreateRigidBody();
            var at = _world.Get<Transform>(entity);
            (solid.Position, solid.Orientation, solid.Tag) = (at.Position, at.Rotation, entity);
            _world.Add(entity, new BodyLink(solid, _world.Get<Body>(entity), at.Scale, _step.Seconds));
            _bodies++;
        }
    }

    /// <summary>Bodies whose entity is gone, disabled or no longer drifts.</summary>
    private void RemoveLeftBodies()
    {
        foreach (var solid in _space.Value.RigidBodies.ToArray())
        {
            if (solid.Tag is not Entity entity || _linked.Has(entity)) continue;
            _space.Value.Remove(solid);
            _bodies--;
            if (_world.Exists(entity)) _world.Remove<BodyLink>(entity);
        }
    }

    private void TakeIn()
    {
        foreach (var archetype in _linked)
        {
            var links = archetype.Span<BodyLink>();
            var bodies = archetype.Span<Body>();
            var transforms = archetype.Span<Transform>();
            var velocities = archetype.Span<Velocity>();
            for (var i = 0; i < links.Length; i++)
            {
                var solid = links[i].Solid;
                if (!links[i].IsFor(bodies[i], transforms[i].Scale)) links[i] = new BodyLink(solid, bodies[i], transforms[i].Scale, _step.Seconds);
                if (solid.Data.Position != (JVector)transforms[i].Position) solid.Position = transforms[i].Position;
                ref var data = ref solid.Data;
                data.Velocity = velocities[i].Linear;
                data.AngularVelocity = velocities[i].Angular;
            }
        }
    }

    private void GiveBack()
    {
        foreach (var archetype in _linked)
        {
            var links = archetype.Span<BodyLink>();
            var transforms = archetype.Span<Transform>();
            var velocities = archetype.Span<Velocity>();
            for (var i = 0; i < links.Length; i++)
            {
                ref var data = ref links[i].Solid.Data;
                transforms[i].Position = data.Position;
                transforms[i].Rotation = data.Orientation;
                velocities[i].Linear = data.Velocity;
                velocities[i].Angular = data.AngularVelocity;
            }
        }
    }
}
