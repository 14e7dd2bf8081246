namespace Quenvell.Game;

public sealed class UICharacterConversationInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UICharacterConversationSignal>();
    }
}
