namespace Quenvell.Game;

/// <summary>
/// Blocks the player's input during a conversation that asks for it, and frees the input before other features react to the end of the conversation.
/// </summary>
public sealed class ConversationInput(PlayerHolds holds, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private Lifetime? _talk;
    private bool _hasBegun;

    /// <summary>Whether somebody is talking to the player, even if the player's input isn't blocked.</summary>
    public bool IsTalking => _hasBegun && !MustWait();

    /// <summary>Whether the rest of the words waits until the player is back where they fit.</summary>
    public bool IsWaiting => _hasBegun && MustWait();

    /// <summary>Whether a conversation blocks the player's input.</summary>
    public bool IsListening => _talk is { Ended: false };

    /// <summary>Returns whether the player has turned to something else than the words are about.</summary>
    public Func<bool> MustWait { get; set; } = static () => false;

    /// <summary>Returns whether a line is still being written.</summary>
    public Func<bool> IsMidLine { get; set; } = static () => false;

    /// <summary>Shows the rest of a line that is still being written. Returns false if there is none.</summary>
    public Func<bool> TryFinishLine { get; set; } = static () => false;

    /// <summary>Raised when the player doesn't want to hear the rest.</summary>
    public event Action? BrokenOff;

    public void Initialize() => signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);

    public void BreakOff() => BrokenOff?.Invoke();

    private void OnConversation(UICharacterConversationSignal signal)
    {
        _hasBegun = signal.ModifyConversationState != ModifyConversationStateEnum.EndConversation;
        if (!_hasBegun) _talk?.End();
        else if (signal.BlockInput && _talk is null or { Ended: true })
            _talk = holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons | PlayerHoldEnum.Storage | PlayerHoldEnum.Gauge);
    }
}
