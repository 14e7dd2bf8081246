namespace Quenvell.Game;

public sealed class PromiseInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<Promises>();
        bind.Single<WayToPromise>();
        bind.SingleWithInterfaces<LastPromise>();
        bind.SingleWithInterfaces<IgnoredNews>();
        bind.SingleWithInterfaces<FarewellCall>();
    }
}
