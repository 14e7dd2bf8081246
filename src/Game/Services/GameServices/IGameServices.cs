namespace Quenvell.Game;

/// <summary>The platform that knows the player and what he has achieved.</summary>
public interface IGameServices
{
    /// <param name="asks">It may ask the player for it.</param>
    Task<bool> SignIn(bool asks);

    void UnlockAchievement(AchievementsTypeEnum achievement);

    void ShowAchievements();
}
