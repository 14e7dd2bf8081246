namespace Quenvell.Screens;

/// <summary>The quark-gluon plasma: drifting particles, the portal, and the astronaut who flies where the mouse drags.</summary>
public sealed class PlasmaScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<GroundPainter>();
        bind.Single<MotePainter>();
        bind.Single<ParticlePainter>();
        bind.Single<SingularityPainter>();
        bind.Single<PilotPainter>();
        bind.Single<CollectionRingPainter>();
        bind.Single<ParticleSwarm>();
        bind.Single<Flight>();
        bind.SingleWithInterfaces<PlasmaShowcase>();
    }
}
