namespace Quenvell.Game;

/// <summary>Sent when the player comes near an object in the world or leaves it.</summary>
public sealed class GameEntityProximityDetectionSignal
{
    public string UID = "";

    public GameEntityTypeEnum GameEntityType;

    public GameEntityProximityDetectionActionTypeEnum DetectionActionType;
}
