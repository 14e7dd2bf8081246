/*
 * Binds the painters for the ground and what moves over it, and the GroundLights that collects
 * lamps until LayerGround takes them.
 */
namespace Quenvell.Game;

public sealed class GroundInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<GroundPainter>();
        bind.Single<GroundLights>();
        bind.Single<MotePainter>();
        bind.Single<WavePainter>();
    }
}
