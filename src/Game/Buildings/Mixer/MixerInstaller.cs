/*
 * Binds the mixer's site settings, billboard and world object, together with the single
 * MixerManager and the single MixerPainter.
 */
namespace Quenvell.Game;

public sealed class MixerInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StructureSiteSO>("Mixer/MixerSite");
        bind.Single<MixerManager>();
        bind.Hud(HudPlaceEnum.Billboards, "Mixer/MixerBillboardDiegetic.xml");
        bind.Single<MixerPainter>();
        bind.World("Mixer/MixerStructure.xml");
    }
}
