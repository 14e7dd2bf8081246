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
        bind.SingleWithInterfaces<ParticleSteps>();
        bind.SingleWithInterfaces<FreeFlyingParticleSpawnerSystem>();
        bind.Single<TileFigures>();
        bind.SingleWithInterfaces<StreamSystem>();
        bind.SingleWithInterfaces<FigureSystem>();
        bind.SingleWithInterfaces<ParticleVelocityClampSystem>();
        bind.SingleWithInterfaces<CollectAnimationSystem>();
        bind.SingleWithInterfaces<ParticleCreatorSystem>();
        bind.SingleWithInterfaces<ParticleCollectSystem>();
        bind.SingleWithInterfaces<ParticleDestroyerSystem>();
        bind.Single<ParticlePainter>();
        bind.Single<FreeParticleLight>();
        bind.Single<Demonstration>();
    }
}
