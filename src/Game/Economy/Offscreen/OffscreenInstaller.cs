namespace Quenvell.Game;

public sealed class OffscreenInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleWithInterfaces<OffscreenManager>();
        bind.Single<SeenGravitons>();
        bind.SingleWithInterfaces<OffscreenGravitons>();
    }
}
