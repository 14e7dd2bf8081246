namespace Quenvell.Game;

public sealed class WormholeInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<WormholeSignal>();
        signals.Declare<WormholeAnimationFirstZoomSignal>();
        signals.Declare<WormholeAnimationEndSignal>();
        signals.Declare<TransitionFadeoutStartSignal>();
        signals.Declare<TransitionSignalTriggerSignal>();
    }
}
