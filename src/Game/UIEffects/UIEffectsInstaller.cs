/*
 * Declares on the signal bus the two signals that concern interface effects.
 */
namespace Quenvell.Game;

public sealed class UIEffectsInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UIFXPlayParticleSignal>();
        signals.Declare<UIFXPlaySignal>();
    }
}
