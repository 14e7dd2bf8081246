/*
 * Registers the settings, shared objects and world layouts of the wonders, among them the
 * painters, visits and sights that WondersView receives as services.
 */
namespace Quenvell.Game;

public sealed class WondersInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<WondersSO>("Wonders/Wonders");
        bind.Single<WonderPainter>();
        bind.Single<SkyWonderPainter>();
        bind.Single<WonderGreeting>();
        bind.Single<WonderVisits>();
        bind.Single<SpaceSights>();
        bind.Single<PointedSight>();
        bind.Single<WonderFacts>();
        bind.World("Wonders/Wonders.xml");
        bind.World("Wonders/PointedSightName.xml");
        bind.World("Wonders/WonderCaption.xml");
    }
}
