namespace Quenvell.Game.ECS;

/// <summary>Makes the particles of each figure turn together.</summary>
[RunsIn(SystemGroup.FixedStep), Before<HotSpotParticleVelocityRestrictionSystem>, Reads<DanceComponentData>, Reads<Transform>, Writes<Velocity>]
public sealed class DanceSystem(World world, FixedStep step) : IWorldSystem
{
    /// <summary>Shares of a wrong speed and of a wrong distance that are corrected per second.</summary>
    private const float Hold = 1.5f, Return = 0.4f;

    private const float Middle = 0.1f;

    private readonly Query _dancers = world.Query<ParticleComponentData, DanceComponentData>()
        .With<Transform>().With<Velocity>().Without<HeldParticleComponentData>();

    public void Update()
    {
        foreach (var archetype in _dancers)
        {
            var dances = archetype.Span<DanceComponentData>();
            var transforms = archetype.Span<Transform>();
            var velocities = archetype.Span<Velocity>();
            for (var i = 0; i < dances.Length; i++) Steer(dances[i], transforms[i].Position, ref velocities[i].Linear);
        }
    }

    private void Steer(in DanceComponentData dance, Vector3 place, ref Vector3 velocity)
    {
        var away = (place - dance.Middle).Flat();
        var distance = Math.Max(Middle, away.Length());
        var wanted = Vector3.Cross(away, Vector3.UnitY) * dance.Turn + away * ((dance.Distance / distance - 1) * Return);
        velocity += ((wanted - velocity) * Hold - away * (dance.Turn * dance.Turn)) * step.Seconds;
    }
}
