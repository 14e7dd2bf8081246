namespace Quenvell.Game;

/// <summary>The scenes. Their names are those of their files.</summary>
public enum SceneTypeEnum
{
    Main = 0,
    Intro = 1,
    Game = 2,
    UI = 3,
    DebugUI = 4,
    GameProgress = 5,
    LoadingScreen = 6,
    SplashScreen = 7,
    MemoryGame = 8,
    SchrodingerCapsuleOpening = 9,
    PhysicsTable = 10,
    GameECS = 1000,
}
