/*
 * Checks that features are unlocked by the start of the story or by a tutorial, and that this
 * survives a restart. Expect asks with one signal and reads the answer from another.
 */
namespace Quenvell.Tests;

public sealed class LockedFeaturesManagerTest
{
    [Fact]
    public void A_button_is_locked_until_a_tutorial_has_opened_it()
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { UnlockedFeatures = [UITypeEnum.QuestButton] }));

        void Expect(UITypeEnum feature, bool unlocked)
        {
            // Listens anew for each question, so the list holds only its own answer, and exactly
            // one is allowed.
            var answers = game.Listen<UnlockFeatureSignal>();
            game.Fire(new CheckLockFeatureSignal { UIType = feature });
            Assert.Equal([(feature, unlocked)], answers.Select(signal => (signal.FeatureType, signal.IsUnlocked)));
        }

        Expect(UITypeEnum.QuestButton, unlocked: true);
        Expect(UITypeEnum.ShopButton, unlocked: false);
        // Adds to the features from the start instead of replacing them, so QuestButton stays
        // unlocked.
        game.Fire(new FeaturesUnlockedDuringTutorialSignal { UnlockedFeatures = [UITypeEnum.ShopButton, UITypeEnum.ResourcesButton] });
        game.Restart();
        Expect(UITypeEnum.QuestButton, unlocked: true);
        Expect(UITypeEnum.ShopButton, unlocked: true);
        Expect(UITypeEnum.ResourcesButton, unlocked: true);
        Expect(UITypeEnum.SummaryWindowButton, unlocked: false);
    }
}
