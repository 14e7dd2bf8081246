/*
 * Binds the settings from which UIFXController makes its pools, and the floating texts, and
 * declares the signals that start effects or report them.
 */
namespace Quenvell.Game;

public sealed class UIEffectsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<UIFXModel>("UIEffects/UIFXModel");
        bind.Single<FloatingTexts>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UIFXPlayParticleSignal>();
        signals.Declare<UIFXPlayRewardSignal>(optional: true);
        signals.Declare<UIFXPlaySignal>();
    }
}
