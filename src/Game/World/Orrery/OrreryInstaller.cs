namespace Quenvell.Game;

public sealed class OrreryInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<RealUniverse>();
        bind.Single<OrreryPainter>();
        bind.World("Orrery/Orrery.xml");
    }
}
