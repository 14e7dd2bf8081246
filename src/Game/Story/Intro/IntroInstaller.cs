/*
 * Registers the intro's services and signals. Binds provides the link pages from their settings
 * asset, and IntroManager and IntroPainter as singles; DeclareSignals names the types through
 * which the intro's steps, title and terms window talk over the SignalBus.
 */
namespace Quenvell.Game;

public sealed class IntroInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<PrivacyPolicySettings>("Intro/PrivacyPolicySettings");
        bind.Single<IntroManager>();
        bind.Single<IntroPainter>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<IntroCompletionSignal>();
        signals.Declare<IntroSkipSignal>();
        signals.Declare<AudioBackgroundIntroSignal>();
        signals.Declare<IntroStepCompletionSignal>();
        signals.Declare<IntroCameraShakeSignal>();
        signals.Declare<StopIntroCameraShakeSignal>();
        signals.Declare<PrivacyPolicyWindowSignal>();
        signals.Declare<PrivacyPolicyAgreementSignal>();
    }
}
