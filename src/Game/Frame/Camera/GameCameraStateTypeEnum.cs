namespace Quenvell.Game;

/// <summary>The states of the game camera, each with its own zoom limits.</summary>
public enum GameCameraStateTypeEnum
{
    ResetToPreviousState = -1,
    Default = 0,
    Galaxy = 1,
    StarPlacement = 2,
    StructurePlacement = 3,
    SolarSystem = 4,
}
