/*
 * Registers the classes that calculate automatic income and fill graviton storages as single
 * bindings.
 */
namespace Quenvell.Game;

public sealed class AutomationInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<AutomationMediator>();
        bind.Single<GravitonIncome>();
        bind.Single<AutomationManager>();
        bind.Single<GravitonStorages>();
    }
}
