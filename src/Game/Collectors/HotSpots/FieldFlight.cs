namespace Quenvell.Game;

/// <summary>A click on a field lets the player fly there, as one on its sign does.</summary>
internal sealed class FieldFlight(
    FlightWithRoom flight, MagneticFieldsMediator magneticFields, ConversationInput conversation, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : IInitializable
{
    /// <summary>The world answers a click so much later at most.</summary>
    private const int TicksToAnswer = 5;

    private long _endOfTalk = -TicksToAnswer;

    public void Initialize()
    {
        signalBus.Subscribe<FieldClickSignal>(OnClick, lifetime);
        signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);
    }

    private void OnConversation(UICharacterConversationSignal signal)
    {
        if (signal.ModifyConversationState == ModifyConversationStateEnum.EndConversation) _endOfTalk = time.Tick;
    }

    private void OnClick(FieldClickSignal signal)
    {
        if (conversation.IsTalking || time.Tick - _endOfTalk < TicksToAnswer) return; // He has only pressed for the next sentence, or after the last.
        if (signal.HotSpotData.FieldType != HotSpotFieldTypeEnum.Magnetic || magneticFields.IsUnlocked()) flight.Begin(signal.HotSpotData.Place);
    }
}

/// <summary>The player has clicked on a field in the world.</summary>
public sealed class FieldClickSignal
{
    public required HotSpotData HotSpotData { get; init; }
}
