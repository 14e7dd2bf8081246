namespace Quenvell.Game;

public sealed class OffscreenInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<OffscreenManager>();
        bind.Single<OffscreenGravitons>();
    }
}
