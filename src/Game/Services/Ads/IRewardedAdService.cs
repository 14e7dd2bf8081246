namespace Quenvell.Game;

/// <summary>A source of rewarded videos.</summary>
public interface IRewardedAdService
{
    /// <summary>Prepares the next video. Returns false if there is none.</summary>
    Task<bool> Load();

    /// <summary>Pauses the game and shows the prepared video. Returns true if it was watched to its end.</summary>
    Task<bool> Show();
}
