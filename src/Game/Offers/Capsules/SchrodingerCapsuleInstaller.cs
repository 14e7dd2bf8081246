namespace Quenvell.Game;

public sealed class SchrodingerCapsuleInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleAs<SchrodingerCapsuleScene, IFeatureScene>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<SchrodingerCapsuleSceneSignal>();
        signals.Declare<SchrodingerCapsuleOperationSignal>();
    }
}
