namespace Quenvell.MemoryGame;

/// <summary>Who has never scored is given time to understand what is asked of him.</summary>
public sealed class MemoryGamePatience(MemoryGameManager memoryGame, MemoryGameStateModel model)
{
    private const int LevelsToLearn = 2;
    private const float PatienceOfFirstRun = 3;

    /// <summary>In the first levels he may look for as long as he likes.</summary>
    public bool IsEndless => memoryGame.BestScore == 0 && model.Level < LevelsToLearn;

    /// <summary>How many times as long as others he may look after that, so that he learns to hurry before it counts.</summary>
    public float Factor => memoryGame.BestScore == 0 ? PatienceOfFirstRun : 1;

    /// <summary>How many times as long as others he may search for the tiles: in the first levels he still learns what a way is.</summary>
    public float TappingFactor => IsEndless ? PatienceOfFirstRun : 1;
}
