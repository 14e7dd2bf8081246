/*
 * Binds the recipe list as settings for BlueprintManager, which BlueprintMediator wraps, and
 * declares the signal through which recipes are unlocked.
 */
namespace Quenvell.Game;

public sealed class BlueprintInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<BlueprintsSO>("Blueprints/BlueprintsSO");
        bind.Single<BlueprintMediator>();
        bind.Single<BlueprintManager>();
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<BlueprintUnlockSignal>();
}
