namespace Quenvell.Game.ECS;

/// <summary>Moves held particles into rings around their gravitons. All rings turn in the same direction.</summary>
[RunsIn(SystemGroup.FixedStep), Before<ParticleVelocityClampSystem>, Reads<GravitonParticleComponentData>, Writes<Velocity>, Writes<Transform>]
public sealed class GravitonParticleMovementRestrictionSystem(World world, FixedStep step) : IWorldSystem
{
    /// <summary>Range of the factors for the width of a ring, so that many particles fit side by side.</summary>
    private const float Narrowest = 0.88f, Widest = 1.08f;

    /// <summary>Rate per second at which a particle approaches its size in the ring.</summary>
    private const float Shrinking = 2.5f;

    private readonly GravitonParticleMovementRestrictionForce _force = new();
    private readonly Query _held = world.Query<GravitonParticleComponentData, Velocity, Transform>().With<ParticleComponentData>();

    public void Update()
    {
        foreach (var archetype in _held)
        {
            var particles = archetype.Span<GravitonParticleComponentData>();
            var velocities = archetype.Span<Velocity>();
            var transforms = archetype.Span<Transform>();
            for (var i = 0; i < particles.Length; i++)
            {
                var width = float.Lerp(Narrowest, Widest, SeededRandom.PartOf(archetype.Entities[i].Id));
                Steer(particles[i], width, transforms[i].Position, ref velocities[i].Linear);
                transforms[i].Scale -= Math.Max(0, transforms[i].Scale - GravitonPainter.HeldScale) * Shrinking * step.Seconds;
            }
        }
    }

    private void Steer(in GravitonParticleComponentData particle, float width, Vector3 place, ref Vector3 velocity)
    {
        var away = (place - particle.GravitonPosition).Flat();
        var distance = away.Length();
        var most = particle.MaxDistanceFromGraviton * width;
        var along = new Vector3(-away.Z, 0, away.X);
        velocity *= 1 - _force.GetDampingForce(distance, most) * step.Seconds;
        velocity += (away * _force.GetAttractionForce(distance, most) + along * _force.GetOrbitingForce(distance, most)) * step.Seconds;
    }
}
