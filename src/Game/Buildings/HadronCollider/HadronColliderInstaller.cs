namespace Quenvell.Game;

public sealed class HadronColliderInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ParticleColliderWindowSignal>();
    }
}
