namespace Quenvell.Game;

public sealed class BlackHoleInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<BlackHoleUpgradeSO>("BlackHoles/BlackHoleUpgradeSO");
        bind.Single<BlackHoleMediator>();
        bind.SingleWithInterfaces<BlackHoleManager>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeBlackHoleSignal>();
        signals.Declare<BlackHoleProgressSignal>();
        signals.Declare<BlackHoleCreationSignal>();
        signals.Declare<UpgradeBlackHoleStateAfterUpgrade>();
        signals.Declare<UpgradeBlackHoleWindowSignal>();
    }
}
