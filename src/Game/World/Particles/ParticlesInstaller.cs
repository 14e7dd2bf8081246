namespace Quenvell.Game;

public sealed class ParticlesInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<ParticlesSettings>("Particles/ParticlesSettings");
        bind.Settings<CollectAnimationSettings>("Particles/CollectAnimationSettings");
        bind.Settings<ParticleLooks>(ParticleLooks.Key);
        bind.Single<ParticleVisualizationsAspect>();
        bind.Single<ParticleCollectAnimation>();
        bind.Single<ParticleCollector>();
        bind.Single<ParticleSteps>();
        bind.Single<FreeFlyingParticleSpawnerSystem>();
        bind.Single<ParticleVelocityClampSystem>();
        bind.Single<CollectAnimationSystem>();
        bind.Single<ParticleCreatorSystem>();
        bind.Single<ParticleCollectSystem>();
        bind.Single<ParticleDestroyerSystem>();
        bind.Single<ParticlePainter>();
    }
}
