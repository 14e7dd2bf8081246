namespace Quenvell.Game.ECS;

/// <summary>Slows down particles that are too fast. Systems that steer particles must run earlier.</summary>
[RunsIn(SystemGroup.FixedStep), Before<PhysicsSystem>, Reads<ParticleComponentData>, Writes<Velocity>]
public sealed class ParticleVelocityClampSystem(World world, ParticlesSettings settings) : IWorldSystem
{
    private readonly Query _particles = world.Query<ParticleComponentData, Velocity>();

    public void Update()
    {
        var (limit, factor) = (settings.ParticleVelocityLimit, settings.ParticleVelocityDiscountFactor);
        foreach (var archetype in _particles)
        {
            foreach (ref var velocity in archetype.Span<Velocity>())
            {
                ref var linear = ref velocity.Linear;
                if (MathF.Abs(linear.X) > limit.X) linear.X /= factor;
                if (MathF.Abs(linear.Y) > limit.Y) linear.Y /= factor;
                if (MathF.Abs(linear.Z) > limit.Z) linear.Z /= factor;
            }
        }
    }
}
