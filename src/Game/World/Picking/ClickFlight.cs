namespace Quenvell.Game;

/// <summary>A click on a place in the world lets the player fly there, as one on its sign does.</summary>
internal sealed class ClickFlight(
    FlightWithRoom withRoom, CameraModel camera, ConversationInput conversation, GameECSViewsManager views, SignalBus signalBus, Lifetime lifetime,
    GameTime time) : IInitializable
{
    /// <summary>The world answers a click so much later at most.</summary>
    private const int TicksToAnswer = 5;

    private long _endOfTalk = -TicksToAnswer;

    public void Initialize()
    {
        signalBus.Subscribe<PlaceClickSignal>(OnClick, lifetime);
        signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, lifetime);
    }

    private void OnConversation(UICharacterConversationSignal signal)
    {
        if (signal.ModifyConversationState == ModifyConversationStateEnum.EndConversation) _endOfTalk = time.Tick;
    }

    private void OnClick(PlaceClickSignal signal)
    {
        if (views.CurrentLayerType == LayerTypeEnum.Space && !signal.IsGround) return; // There signs lead to things, and the singularity's place may be empty.
        if (conversation.IsTalking || time.Tick - _endOfTalk < TicksToAnswer) return; // He has only pressed for the next sentence, or after the last.
        if (signal.NeedsRoom) withRoom.Begin(signal.Place);
        else camera.InvokeFly(signal.Place, isOwnWay: signal.IsGround);
    }
}

/// <summary>The player has clicked on a place in the world to which he can fly.</summary>
/// <param name="Place">Its middle.</param>
/// <param name="NeedsRoom">He comes to take something with him.</param>
/// <param name="IsGround">There is nothing but the ground.</param>
public sealed record PlaceClickSignal(Vector3 Place, bool NeedsRoom = false, bool IsGround = false);
