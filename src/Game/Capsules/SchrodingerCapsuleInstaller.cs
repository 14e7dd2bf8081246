namespace Quenvell.Game;

public sealed class SchrodingerCapsuleInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<SchrodingerCapsuleSceneSignal>();
        signals.Declare<SchrodingerCapsuleOperationSignal>();
    }
}
