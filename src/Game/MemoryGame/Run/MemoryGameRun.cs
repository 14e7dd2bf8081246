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
    private const int LevelsToLearn = 2;
    private const float PatienceOfFirstRun = 3;

    /// <summary>Who has never scored has all the time that he needs in the first levels, to understand what is asked of him.</summary>
    public bool IsPatient => Scores.BestScore == 0 && Model.Level < LevelsToLearn;

    /// <summary>How many times as long as others he may look after that, so that he learns to hurry before it counts.</summary>
    public float Patience => Scores.BestScore == 0 ? PatienceOfFirstRun : 1;
}
