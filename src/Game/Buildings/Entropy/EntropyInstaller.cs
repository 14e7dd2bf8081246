namespace Quenvell.Game;

public sealed class EntropyInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<EntropyStructurePainter>();
        bind.Single<DicePainter>();
        bind.World("Entropy/EntropyStructure.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ClaimVantorNumberSignal>();
        signals.Declare<VantorWindowSignal>();
    }
}
