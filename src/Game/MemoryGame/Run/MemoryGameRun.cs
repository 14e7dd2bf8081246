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
    MemoryGameManager Scores,
    EconomyMediator Economy,
    StreakRewards Streaks,
    SignalBus SignalBus,
    Tweens Tweens,
    Waits Waits,
    GameTime Time,
    Lifetime Lifetime)
{
    /// <summary>Who has never scored has all the time that he needs to understand what is asked of him.</summary>
    public bool IsPatient => Scores.BestScore == 0;
}
