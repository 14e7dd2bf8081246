/*
 * Binds the dialogue settings and a single DialogueManager, and declares the signals that start
 * dialogues or mark them as done.
 */
namespace Quenvell.Game;

public sealed class DialogueInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<DialoguesSO>("Dialogues/DialoguesSO");
        bind.Single<DialogueManager>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<DialogueSignal>();
        signals.Declare<DialogueSaveSignal>();
    }
}
