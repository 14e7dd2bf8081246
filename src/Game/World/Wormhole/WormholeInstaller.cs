/*
 * Puts the layer indicator in a corner of the HUD and declares the signals with which layer
 * journeys and the covering transition are requested and reported.
 */
namespace Quenvell.Game;

public sealed class WormholeInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind) => bind.Hud(HudPlaceEnum.Corner, "Wormhole/ScaleIndicator.xml", order: 30);

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<WormholeSignal>();
        signals.Declare<WormholeAnimationFirstZoomSignal>();
        signals.Declare<WormholeAnimationEndSignal>();
        signals.Declare<TransitionFadeoutStartSignal>();
        signals.Declare<TransitionSignalTriggerSignal>();
    }
}
