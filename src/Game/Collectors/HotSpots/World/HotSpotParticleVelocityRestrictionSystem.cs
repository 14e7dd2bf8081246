namespace Quenvell.Game.ECS;

/// <summary>
/// Pushes the particles of a field towards its middle: gently inside the field, and strongly as soon as they have left it. Free particles slow them down, so
/// they regain their speed near the middle. Otherwise the swarm would come to rest there.
/// </summary>
[RunsIn(SystemGroup.FixedStep), Before<GravitonParticleMovementRestrictionSystem>, Reads<HotSpotParticleComponentData>, Reads<Transform>, Writes<Velocity>]
public sealed class HotSpotParticleVelocityRestrictionSystem(World world, FixedStep step) : IWorldSystem
{
    private const float MovementSpeedFactor = 3;

    /// <summary>Share of its speed that a slow particle near the middle gains per second.</summary>
    private const float Recovery = 0.5f;

    /// <summary>Share of its speed that a particle far from the middle loses per second if it is so fast that it could circle out of reach for ever.</summary>
    private const float Braking = 0.5f;

    /// <summary>Such a particle is this many times as fast as at its start.</summary>
    private const float Fast = 1.2f;

    /// <summary>Low enough that the swarm drifts through the whole field instead of falling into the middle.</summary>
    private const float InverseMass = 0.001f;

    private const float Middle = 0.1f;

    private readonly Query _particles = world.Query<ParticleComponentData, HotSpotParticleComponentData>()
        .With<Transform>().With<Velocity>().Without<GravitonParticleComponentData>();

    public void Update()
    {
        foreach (var archetype in _particles)
        {
            var fields = archetype.Span<HotSpotParticleComponentData>();
            var transforms = archetype.Span<Transform>();
            var velocities = archetype.Span<Velocity>();
            for (var i = 0; i < fields.Length; i++) Push(fields[i], transforms[i].Position, ref velocities[i].Linear);
        }
    }

    private void Push(in HotSpotParticleComponentData field, Vector3 place, ref Vector3 velocity)
    {
        var inwards = (field.HotSpotWorldPosition - place).Flat();
        var distance = inwards.Length();
        if (distance < field.HotSpotRadius / 2 && velocity.Length() < field.MovementSpeed / 2) velocity *= 1 + Recovery * step.Seconds;
        else if (distance > field.HotSpotRadius / 2 && velocity.Length() > field.MovementSpeed * Fast) velocity *= 1 - Braking * step.Seconds;
        if (distance < Middle) return;
        var impulse = distance <= field.HotSpotRadius
            ? field.MovementSpeed * Force(0.1f * distance)
            : Force(1.5f * distance - field.HotSpotRadius);
        velocity += inwards / distance * (impulse * InverseMass);
    }

    private static float Force(float distance) => MovementSpeedFactor * distance * distance;
}
