namespace Quenvell.MemoryGame;

/// <summary>Gives more time to players who have never scored, so that they can find out how the game works.</summary>
public sealed class MemoryGamePatience(MemoryGameManager memoryGame, MemoryGameStateModel model)
{
    private const int LevelsToLearn = 2;
    private const float PatienceOfFirstRun = 3;

    /// <summary>Whether the time for looking is unlimited. This holds for the first levels before the first score.</summary>
    public bool IsEndless => memoryGame.BestScore == 0 && model.Level < LevelsToLearn;

    /// <summary>Factor for the time to look. It is larger before the first score, so that the player can practise hurrying.</summary>
    public float Factor => memoryGame.BestScore == 0 ? PatienceOfFirstRun : 1;

    /// <summary>Factor for the time to tap. It is larger in the first levels before the first score.</summary>
    public float TappingFactor => IsEndless ? PatienceOfFirstRun : 1;
}
