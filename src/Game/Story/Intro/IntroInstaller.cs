namespace Quenvell.Game;

public sealed class IntroInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<IntroCompletionSignal>();
        signals.Declare<IntroSkipSignal>();
        signals.Declare<AudioBackgroundIntroSignal>();
    }
}
