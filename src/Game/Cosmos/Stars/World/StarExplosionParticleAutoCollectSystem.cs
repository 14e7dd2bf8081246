namespace Quenvell.Game.ECS;

public sealed class StarExplosionParticleAutoCollectSystemParameters : ISystemParameters;

/// <summary>
/// Makes all particles that a star has thrown out fly to the player if they pay. The particles are sold at once, since the player might catch some of them on
/// the way.
/// </summary>
public sealed class StarExplosionParticleAutoCollectSystem(World world, StardustSale sale, ParticleCollector collector)
    : ScenarioSystem<StarExplosionParticleAutoCollectSystemParameters>(SystemTypeEnum.StarExplosionParticleAutoCollectSystem)
{
    private readonly Query _particles = world.Query<StarExplosionParticleComponentData, ParticleComponentData>();

    protected override void Run(StarExplosionParticleAutoCollectSystemParameters parameters)
    {
        if (!sale.TrySell()) return;
        foreach (var particle in _particles.InOrder()) collector.Collect(particle, isSilent: true);
    }
}
