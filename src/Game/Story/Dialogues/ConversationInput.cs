namespace Quenvell.Game;

/// <summary>
/// Keeps the player from flying and gathering on while somebody talks to him, and gives his input back before anybody acts on the end of the talk.
/// </summary>
public sealed class ConversationInput(PlayerHolds holds, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private Lifetime? _talk;

    /// <summary>Somebody talks to him, whether he is held or not.</summary>
    public bool IsTalking { get; private set; }

    /// <summary>He is held.</summary>
    public bool IsListening => _talk is { Ended: false };

    public void Initialize() => signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);

    private void OnConversation(UICharacterConversationSignal signal)
    {
        IsTalking = signal.ModifyConversationState != ModifyConversationStateEnum.EndConversation;
        if (!IsTalking) _talk?.End();
        else if (signal.BlockInput && _talk is null or { Ended: true })
            _talk = holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons | PlayerHoldEnum.Storage | PlayerHoldEnum.Gauge);
    }
}
