namespace Quenvell.Game;

/// <summary>Whoever has the videos that the game rewards.</summary>
public interface IRewardedAdService
{
    /// <summary>Gets the next video ready; false when there is none.</summary>
    Task<bool> Load();

    /// <summary>Shows the video that is ready, over a game that rests; true when it was watched to its end.</summary>
    /// <param name="present">What the player gets for it, if that is known.</param>
    Task<bool> Show(AdPresent? present);
}
