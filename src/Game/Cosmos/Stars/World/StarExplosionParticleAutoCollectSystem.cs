namespace Quenvell.Game.ECS;

public sealed class StarExplosionParticleAutoCollectSystemParameters : ISystemParameters;

/// <summary>
/// Lets everything that a star has thrown out fly to the player, if he pays. It is counted and taken at once, since he may catch some until then.
/// </summary>
public sealed class StarExplosionParticleAutoCollectSystem(World world, StarExplosionParticles thrown, ParticleCollectAnimation animation)
    : ScenarioSystem<StarExplosionParticleAutoCollectSystemParameters>(SystemTypeEnum.StarExplosionParticleAutoCollectSystem)
{
    private readonly Query _particles = world.Query<StarExplosionParticleComponentData, ParticleComponentData>();

    protected override void Run(StarExplosionParticleAutoCollectSystemParameters parameters)
    {
        if (!thrown.TrySell()) return;
        foreach (var particle in _particles.InOrder()) animation.Collect(particle, isSilent: true);
    }
}
