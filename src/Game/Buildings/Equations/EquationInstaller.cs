namespace Quenvell.Game;

public sealed class EquationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<EquationStructurePainter>();
        bind.World("Equations/EquationStructure.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<EquationClaimSignal>();
        signals.Declare<EquationWindowSignal>();
    }
}
