namespace Quenvell.Game.ECS;

/// <summary>Makes the particles of a field circle around its middle, and pulls back those that were pushed out.</summary>
[RunsIn(SystemGroup.FixedStep), Before<GravitonParticleMovementRestrictionSystem>, Reads<HotSpotParticleComponentData>, Reads<Transform>, Writes<Velocity>]
public sealed class HotSpotParticleVelocityRestrictionSystem(World world, FixedStep step) : IWorldSystem
{
    /// <summary>Radians per second at the border. Particles near the middle are faster.</summary>
    private const float Turn = 0.22f;

    private const float AheadInMiddle = 0.25f;

    /// <summary>Rate per second at which a particle approaches the right velocity.</summary>
    private const float Hold = 1.5f;

    /// <summary>Strength of the pull on particles outside the field. The pull grows with the square of their distance from the border.</summary>
    private const float MovementSpeedFactor = 3;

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
            for (var i = 0; i < fields.Length; i++) Steer(fields[i], transforms[i].Position, ref velocities[i].Linear);
        }
    }

    private void Steer(in HotSpotParticleComponentData field, Vector3 place, ref Vector3 velocity)
    {
        var away = (place - field.HotSpotWorldPosition).Flat();
        var distance = away.Length();
        if (distance < Middle) return;
        away /= distance;
        var beyond = Math.Max(0, distance - field.HotSpotRadius);
        var turn = Turn + AheadInMiddle * Math.Max(0, 1 - distance / field.HotSpotRadius);
        var wanted = Vector3.Cross(away, Vector3.UnitY) * (turn * distance);
        var inwards = turn * turn * distance + MovementSpeedFactor * beyond * beyond;
        velocity += ((wanted - velocity) * Hold - away * inwards) * step.Seconds;
    }
}
