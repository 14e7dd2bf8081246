/*
 * Registers the promise search, the way to a promise and the two saved memories.
 */
namespace Quenvell.Game;

public sealed class PromiseInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<Promises>();
        bind.Single<WayToPromise>();
        bind.Single<LastPromise>();
        bind.Single<IgnoredNews>();
    }
}
