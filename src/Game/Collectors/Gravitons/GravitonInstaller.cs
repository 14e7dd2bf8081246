namespace Quenvell.Game;

public sealed class GravitonInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateGravitonSignal>();
        signals.Declare<GravitonOpenWindowSignal>();
    }
}
