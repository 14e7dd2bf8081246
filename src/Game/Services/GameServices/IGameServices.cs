namespace Quenvell.Game;

/// <summary>The platform on which the player signs in and collects achievements.</summary>
public interface IGameServices
{
    /// <param name="asks">Whether the platform may ask the player to sign in.</param>
    Task<bool> SignIn(bool asks);

    void UnlockAchievement(AchievementsTypeEnum achievement);

    void ShowAchievements();
}
