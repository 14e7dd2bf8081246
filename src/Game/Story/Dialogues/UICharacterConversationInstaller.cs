/*
 * Binds single instances of GuidePainter and ConversationInput, and declares the signals that
 * command the conversation, report its outcome and switch the voice, the last as optional.
 */
namespace Quenvell.Game;

public sealed class UICharacterConversationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<GuidePainter>();
        bind.Single<ConversationInput>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UICharacterConversationSignal>();
        signals.Declare<UICharacterConversationReturnSignal>();
        signals.Declare<UICharacterConversationAudioSignal>(optional: true);
    }
}
