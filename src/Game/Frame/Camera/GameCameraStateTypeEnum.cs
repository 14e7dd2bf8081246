namespace Quenvell.Game;

public enum GameCameraStateTypeEnum
{
    ResetToPreviousState = -1,
    Default = 0,
    Galaxy = 1,
    StarPlacement = 2,
    StructurePlacement = 3,
    SolarSystem = 4,
}
