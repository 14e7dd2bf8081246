namespace Quenvell.Tests;

internal static class ProximityVerbs
{
    /// <summary>Tells the game that the player has come near an object, or has left it.</summary>
    public static void Meet(this PlayedGame game, GameEntityTypeEnum kind, string uid, bool hasEntered = true) =>
        game.Fire(new GameEntityProximityDetectionSignal
        {
            UID = uid,
            GameEntityType = kind,
            DetectionActionType = hasEntered ? GameEntityProximityDetectionActionTypeEnum.Enter : GameEntityProximityDetectionActionTypeEnum.Exit,
        });
}
