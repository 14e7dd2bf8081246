namespace Quenvell.Game;

public sealed class StructureInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind) => bind.Single<StructureMediator>();

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<StructurePlacementBeginSignal>();
        signals.Declare<StructurePlacementCanceledSignal>();
        signals.Declare<StructureCreationSignal>();
        signals.Declare<StructureBuildSignal>();
        signals.Declare<StructuresReloadSignal>();
        signals.Declare<StructuresReloadRequestSignal>();
        signals.Declare<StructureResourcesUpdateSignal>();
        signals.Declare<StructureVisualizationEnableSignal>();
        signals.Declare<StructureCreationWindowSignal>();
        signals.Declare<AutomateStructureWindowSignal>();
    }
}
