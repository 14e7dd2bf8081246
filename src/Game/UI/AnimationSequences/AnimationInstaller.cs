/*
 * Binds the settings of the sequences and a single AnimationManager, and declares the two signals
 * that request animations and the one that reports their end.
 */
namespace Quenvell.Game;

public sealed class AnimationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<AnimationsConfigurationSO>("AnimationSequences/AnimationsConfigurationSO");
        bind.Single<AnimationManager>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ObjectAnimationSignal>();
        signals.Declare<ObjectsAnimationSignal>();
        signals.Declare<SequenceAnimationCompletedSignal>(optional: true);
    }
}
