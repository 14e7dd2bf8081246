/*
 * Registers the audio services and signals; AudioManager implements no interface and is bound by
 * its own type, whereas MusicPlayer, for one, is bound with interfaces because it is initialized
 * and ticked.
 */
namespace Quenvell.Game;

public sealed class AudioInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<AudioManager.Settings>("Audio/AudioSettings");
        bind.Single<AudioManager>();
        bind.SingleWithInterfaces<AudioPlayer>();
        bind.SingleWithInterfaces<MusicPlayer>();
        bind.SingleWithInterfaces<WorldAudioPlayer>();
        bind.SingleWithInterfaces<PilotHearing>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<AudioPlayerSignal>();
        signals.Declare<PlayECSSoundSignal>();
    }
}
