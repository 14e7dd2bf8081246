namespace Quenvell.Game.ECS;

public sealed class StarExplosionParticleAutoCollectSystemParameters : ISystemParameters;

/// <summary>Lets everything that a star has thrown out fly to the player. It is paid for already.</summary>
public sealed class StarExplosionParticleAutoCollectSystem(World world, ParticleCollectAnimation animation)
    : ScenarioSystem<StarExplosionParticleAutoCollectSystemParameters>(SystemTypeEnum.StarExplosionParticleAutoCollectSystem)
{
    private readonly Query _particles = world.Query<StarExplosionParticleComponentData, ParticleComponentData>();

    protected override void Run(StarExplosionParticleAutoCollectSystemParameters parameters)
    {
        foreach (var particle in _particles.InOrder()) animation.Collect(particle, isSilent: true);
    }
}
