namespace Quenvell.Game.ECS;

/// <summary>Makes the particles of each figure turn together.</summary>
[RunsIn(SystemGroup.FixedStep), Before<HotSpotParticleVelocityRestrictionSystem>, Reads<FigureComponentData>, Reads<Transform>, Writes<Velocity>]
public sealed class FigureSystem(World world, FixedStep step) : IWorldSystem
{
    /// <summary>Shares of a wrong speed and of a wrong distance that are corrected per second.</summary>
    private const float Hold = 1.5f, Return = 0.4f;

    /// <summary>Least distance from the middle with which this calculates.</summary>
    private const float Nearest = 0.1f;

    private readonly Query _turning = world.Query<ParticleComponentData, FigureComponentData>()
        .With<Transform>().With<Velocity>().Without<HeldParticleComponentData>();

    public void Update()
    {
        foreach (var archetype in _turning)
        {
            var figures = archetype.Span<FigureComponentData>();
            var transforms = archetype.Span<Transform>();
            var velocities = archetype.Span<Velocity>();
            for (var i = 0; i < figures.Length; i++) Steer(figures[i], transforms[i].Position, ref velocities[i].Linear);
        }
    }

    private void Steer(in FigureComponentData figure, Vector3 place, ref Vector3 velocity)
    {
        var away = (place - figure.Middle).Flat();
        var distance = Math.Max(Nearest, away.Length());
        var wanted = Vector3.Cross(away, Vector3.UnitY) * figure.Turn + away * ((figure.Distance / distance - 1) * Return);
        velocity += ((wanted - velocity) * Hold - away * (figure.Turn * figure.Turn)) * step.Seconds;
    }
}
