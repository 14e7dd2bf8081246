namespace Quenvell.Game;

/// <summary>The maps of input actions, of which only one is enabled at a time.</summary>
public enum InputMapEnum
{
    None = 0,
    Game = 1,
    UI = 2,
    GameProgress = 3,
    MemoryGame = 4,
    PhysicsTable = 5,
}
