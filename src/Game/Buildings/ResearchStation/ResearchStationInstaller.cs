namespace Quenvell.Game;

public sealed class ResearchStationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<ResearchStationPainter>();
        bind.World("ResearchStation/ResearchStationStructure.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ResearchStationProductionCompletedSignal>();
    }
}
