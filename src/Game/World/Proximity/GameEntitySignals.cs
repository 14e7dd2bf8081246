namespace Quenvell.Game;

/// <summary>The player came near a world object or left it.</summary>
public sealed class GameEntityProximityDetectionSignal
{
    public string UID = "";

    public GameEntityTypeEnum GameEntityType;

    public GameEntityProximityDetectionActionTypeEnum DetectionActionType;
}
