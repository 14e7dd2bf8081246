namespace Quenvell.Game;

public sealed class MixerInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<MixerPainter>();
        bind.World("Mixer/MixerStructure.xml");
    }
}
