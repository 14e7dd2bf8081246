namespace Quenvell.Game;

/// <summary>
/// Blocks the player's input during a conversation that asks for it, and frees the input before other features react to the end of the conversation.
/// </summary>
public sealed class ConversationInput(PlayerHolds holds, WindowsModel windows, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private Lifetime? _talk;

    /// <summary>Whether somebody is talking to the player.</summary>
    public bool IsTalking => windows.HaveTextBelow;

    public void Initialize() => signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);

    private void OnConversation(UICharacterConversationSignal signal)
    {
        windows.HaveTextBelow = signal.ModifyConversationState != ModifyConversationStateEnum.EndConversation;
        if (!IsTalking) _talk?.End();
        else if (signal.BlockInput && _talk is null or { Ended: true })
            _talk = holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Storage | PlayerHoldEnum.Gauge);
    }
}
