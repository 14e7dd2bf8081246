namespace Quenvell.Screens;

/// <summary>The particles of the quark-gluon plasma as the game brings them forth, seen from a camera that flies over the tiles.</summary>
public sealed class ParticlesScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<GroundPainter>();
        bind.Single<MotePainter>();
        bind.SingleWithInterfaces<ParticlesFlight>();
    }
}
