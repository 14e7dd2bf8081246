namespace Quenvell.Game;

public sealed class AudioInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<AudioPlayerSignal>();
        signals.Declare<PlayECSSoundSignal>();
    }
}
