/*
 * Registers the collider's site, manager, window, billboard, painter and world object. The window
 * is bound to ParticleColliderWindowSignal, which carries the choice between the two machines that
 * share it.
 */
namespace Quenvell.Game;

public sealed class HadronColliderInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StructureSiteSO>("HadronCollider/HadronColliderSite");
        bind.Single<HadronColliderManager>();
        bind.Window<ParticleColliderWindowSignal>("HadronCollider/HadronColliderWindow.xml");
        bind.Hud(HudPlaceEnum.Billboards, "HadronCollider/HadronColliderBillboard.xml");
        bind.Single<HadronColliderPainter>();
        bind.World("HadronCollider/HadronColliderStructure.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ParticleColliderWindowSignal>();
    }
}
