namespace Quenvell.Game;

/// <summary>A click on a field lets the player fly there, as one on its sign does.</summary>
internal sealed class FieldFlight(
    FlightWithRoom flight, MagneticFieldsMediator magneticFields, ConversationInput conversation, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize() => signalBus.Subscribe<FieldClickSignal>(OnClick, lifetime);

    private void OnClick(FieldClickSignal signal)
    {
        if (conversation.IsTalking) return; // He has only pressed for the next sentence.
        if (signal.HotSpotData.FieldType != HotSpotFieldTypeEnum.Magnetic || magneticFields.IsUnlocked()) flight.Begin(signal.HotSpotData.Place);
    }
}

/// <summary>The player has clicked on a field in the world.</summary>
public sealed class FieldClickSignal
{
    public required HotSpotData HotSpotData { get; init; }
}
