namespace Quenvell.Game;

public sealed class AdInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<AdClosedSignal>(optional: true);
        signals.Declare<AdCompletedSignal>(optional: true);
        signals.Declare<AdLoadFailedSignal>(optional: true);
        signals.Declare<DisplayAdSignal>();
    }
}
