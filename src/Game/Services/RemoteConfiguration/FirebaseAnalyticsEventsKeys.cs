namespace Quenvell.Game;

/// <summary>Names of the counted events.</summary>
public static class FirebaseAnalyticsEventsKeys
{
    public const string IntroCompletion = "intro_completion";
    public const string WelcomeTutorialCompletion = "welcome_tutorial_completion";
    public const string PlayerLeftGameDuringWelcomeTutorial = "player_left_game_during_welcome_tutorial";
    public const string RewardedAdDisplayed = "rewarded_ad_displayed";
    public const string RewardedAdRandomDisplayed = "rewarded_ad_random_displayed";
    public const string RewardedAdResourceDetailsDisplayed = "rewarded_ad_resource_details_displayed";
    public const string RewardedAdQuestDisplayed = "rewarded_ad_quest_displayed";
    public const string StartMemoryGame = "start_memory_game";
}
