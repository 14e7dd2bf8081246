namespace Quenvell.MemoryGame;

/// <summary>What all states of the memory game work with.</summary>
public sealed record MemoryGameRun(
    MemoryGameSo Settings,
    MemoryGameStateModel Model,
    FloorBuilder Floor,
    MemoryGameUIController Hud,
    PlayerCharacterMonoMemoryGameController Character,
    MemoryGameCamera Camera,
    MemoryGameHold Hold,
    ShatteredGlass Glass,
    TreasureGameSO Treasure,
    TutorialManager Tutorials,
    EconomyMediator Economy,
    SignalBus SignalBus,
    Tweens Tweens,
    Waits Waits,
    GameTime Time,
    Lifetime Lifetime);
