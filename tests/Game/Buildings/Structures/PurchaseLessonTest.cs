/*
 * Checks when the lesson about a first purchase begins, and when it counts as done. The first test
 * removes one obstacle after another, from the missing building to the missing money, and expects
 * no lesson until the last is gone. The second buys during the lesson and then ends it early in
 * two ways. Visits are played by firing proximity signals, so nobody has to fly there.
 */
namespace Quenvell.Tests;

public sealed class PurchaseLessonTest
{
    [Theory]
    [InlineData(
        GameEntityTypeEnum.Entropy, StructureTypeEnum.EntropyStructure, QuestTypeEnum.quest_halvik_vantor_six_number,
        TutorialTypeEnum.UnlockVantorNumberTutorial)]
    [InlineData(GameEntityTypeEnum.Equations, StructureTypeEnum.EquationStructure, QuestTypeEnum.quest_equations, TutorialTypeEnum.UnlockEquationTutorial)]
    public void The_first_purchase_is_explained_to_a_player_at_the_building_who_can_pay(
        GameEntityTypeEnum kind, StructureTypeEnum structure, QuestTypeEnum quest, TutorialTypeEnum lesson)
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO
        {
            ClaimedQuests = { quest }, FinishedTutorials = { TutorialTypeEnum.SummaryIntroductionTutorial },
        }));
        var (begun, stopped) = (game.Listen<TutorialSignal>(), game.Listen<StopTutorialSignal>());
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Pay(ResourceTypeEnum.Quark, 100);
        Come(GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Empty(begun); // Only the site exists yet.

        var building = game.Get<StructureManager>().GetDataFromSave(structure)!;
        // The building is marked as built, but its Resources aren't empty yet. This is the state
        // in which it still unfolds.
        building.IsBuilt = true;
        Come(GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Empty(begun); // The building still unfolds, and the end of the site would stop the lesson.

        // Empty Resources end the unfolding, so from here only the price can hold the lesson back.
        // The wallet falls from 100 to 50 quarks, which isn't enough.
        building.Resources = [];
        game.Pay(ResourceTypeEnum.Quark, -50);
        Come(GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Empty(begun);

        // The quarks are back at 100 and nucleons are added, but the player doesn't enter again.
        // The lesson must begin for somebody who has been waiting there.
        game.Pay(ResourceTypeEnum.Quark, 50);
        game.Pay(ResourceTypeEnum.Nucleon, 100);
        game.Play(1);
        Assert.Equal(lesson, begun[0].TutorialTypeToPlay);
        // Leaving must stop the same lesson. The last signal is read, as earlier ones may have
        // been fired.
        Come(GameEntityProximityDetectionActionTypeEnum.Exit);
        Assert.Equal(lesson, stopped[^1].TutorialType);

        void Come(GameEntityProximityDetectionActionTypeEnum action)
        {
            // The name of the structure serves as UID, and one second is played so that the answer
            // can arrive.
            game.Fire(new GameEntityProximityDetectionSignal { UID = $"{structure}", GameEntityType = kind, DetectionActionType = action });
            game.Play(1);
        }
    }

    [Theory]
    [InlineData("restart")]
    [InlineData("leave")]
    public void A_purchase_during_the_lesson_completes_it_even_if_the_player_leaves_early(string end)
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { ClaimedQuests = { QuestTypeEnum.quest_halvik_vantor_six_number } }));
        game.Pay(ResourceTypeEnum.Quark, 100);
        game.Fire(new TutorialSignal(TutorialTypeEnum.UnlockVantorNumberTutorial));
        // The purchase is made while the lesson runs. Two ticks later the lesson isn't done yet,
        // so what completes it must be the early end below.
        game.Do(game.Get<EntropyManager>().Claim);
        game.Tick(2);
        Assert.False(game.Get<TutorialManager>().IsTutorialDone(TutorialTypeEnum.UnlockVantorNumberTutorial));

        if (end == "restart") game.Restart();
        else game.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.UnlockVantorNumberTutorial });
        // The manager is fetched again rather than kept in a local, as after a restart the state
        // must come from the restarted game.
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(TutorialTypeEnum.UnlockVantorNumberTutorial));
    }
}
