namespace Quenvell.Game;

/// <summary>Whether the player came near an object or left it.</summary>
public enum GameEntityProximityDetectionActionTypeEnum
{
    None = 0,
    Enter = 1,
    Exit = 2,
}
