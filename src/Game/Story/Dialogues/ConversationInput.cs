namespace Quenvell.Game;

/// <summary>Keeps the player from flying on while somebody talks to him, and gives his input back before anybody acts on the end of the talk.</summary>
public sealed class ConversationInput(SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private bool _isBlocked;

    public void Initialize() => signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);

    private void OnConversation(UICharacterConversationSignal signal)
    {
        var isEnd = signal.ModifyConversationState == ModifyConversationStateEnum.EndConversation;
        if (isEnd != _isBlocked || (!isEnd && !signal.BlockInput)) return;
        _isBlocked = !isEnd;
        signalBus.Fire(new ChangeInputStateSignal { State = isEnd ? InputStateEnum.None : InputStateEnum.Block });
        signalBus.Fire(new InGameUIInteractableSignal { IsEnabled = true });
    }
}
