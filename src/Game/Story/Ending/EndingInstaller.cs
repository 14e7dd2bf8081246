namespace Quenvell.Game;

public sealed class EndingInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<UniverseTally>();
        bind.Single<HomeSystem>();
        bind.Single<EndingPromise>();
        bind.Single<EndingQuiet>();
        bind.Single<HomeShot>();
        bind.Single<SectorShot>();
        bind.Window<GameStatementSignal>("Ending/GameStatementWindow.xml");
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<GameStatementSignal>();
}
