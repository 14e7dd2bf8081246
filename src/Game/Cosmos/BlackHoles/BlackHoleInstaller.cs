namespace Quenvell.Game;

public sealed class BlackHoleInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind) => bind.Single<BlackHoleMediator>();

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeBlackHoleSignal>();
        signals.Declare<BlackHoleCreationSignal>();
        signals.Declare<UpgradeBlackHoleStateAfterUpgrade>();
        signals.Declare<UpdateCurrentBlackHoleSignal>(optional: true);
        signals.Declare<UpgradeBlackHoleWindowSignal>();
    }
}
