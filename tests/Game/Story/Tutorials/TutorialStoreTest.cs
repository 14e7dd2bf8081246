/*
 * Checks which tutorials TutorialManager counts as done when some come finished with the new game
 * and others are saved during play, and that a finished tutorial unlocks its button in
 * LockedFeaturesManager.
 */
namespace Quenvell.Tests;

public sealed class TutorialStoreTest
{
    [Fact]
    public void Finished_tutorials_are_kept_beside_those_that_a_new_game_has_behind_it()
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { FinishedTutorials = [TutorialTypeEnum.FunnelTutorial] }));
        game.Do(() => game.Get<TutorialManager>().AddElementToSave(new TutorialData { TutorialType = TutorialTypeEnum.StarCoreTutorial }));
        game.Restart();
        // Enum.GetValues sorts by numeric value, so the expected order is that of the enum, not of
        // finishing. Comparing the whole list also shows that no other tutorial counts as done.
        Assert.Equal(
            [TutorialTypeEnum.StarCoreTutorial, TutorialTypeEnum.FunnelTutorial],
            Enum.GetValues<TutorialTypeEnum>().Where(game.Get<TutorialManager>().IsTutorialDone));
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_button_is_unlocked_for_whoever_did_its_lesson_before_the_lesson_opened_it()
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { FinishedTutorials = [TutorialTypeEnum.CompendiumIntroductionTutorial] }));
        Assert.True(game.Get<LockedFeaturesManager>().CheckIfFeatureIsUnlocked(UITypeEnum.CompendiumButton));
        Assert.False(game.Get<LockedFeaturesManager>().CheckIfFeatureIsUnlocked(UITypeEnum.DailyRewardsButton));
    }
}
