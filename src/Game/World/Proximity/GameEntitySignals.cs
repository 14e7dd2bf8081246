namespace Quenvell.Game;

/// <summary>Sent when the player comes near an object in the world or leaves it.</summary>
public sealed class GameEntityProximityDetectionSignal
{
    public string UID = "";

    public GameEntityTypeEnum GameEntityType;

    public GameEntityProximityDetectionActionTypeEnum DetectionActionType;

    /// <summary>Whether the player has come near, not left.</summary>
    public bool HasEntered => DetectionActionType == GameEntityProximityDetectionActionTypeEnum.Enter;
}
