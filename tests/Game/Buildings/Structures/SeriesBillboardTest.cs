/*
 * Shows that a building offers its purchase only after the quest that opens it has been claimed.
 * The player stands at the finished building with one mission reward waiting, and a single key
 * press has to pay both this and the quest. The text and the visibility of two buttons are
 * compared before and after the press.
 */
using static Quenvell.Data.MissionIDTypeEnum;

namespace Quenvell.Tests;

public sealed class SeriesBillboardTest
{
    [Fact]
    public void A_building_offers_its_next_step_once_the_quest_button_has_paid_the_rewards_that_open_it()
    {
        // The only number on offer needs this quest, so the button can't appear for another one.
        var number = new VantorNumberSO { VantorNumberEnum = VantorNumberEnum.First_vantor_number, QuestType = QuestTypeEnum.quest_halvik_vantor_six_number };
        using var player = new PlayerInWorld(
            BegunStory.NewGame([], Quest001Mission01, Quest001Mission02), new TestBindings(bind => bind.Given(new EntropySO { Numbers = [number] })));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Build(StructureTypeEnum.EntropyStructure);
        var quests = game.Get<QuestManager>();
        // The first two missions are done from the start. Completing the third by hand leaves just
        // the rewards to claim.
        quests.GetMissionByType(Quest001Mission03)!.IsCompleted = true;
        player.FlyTo(game.Get<StructureSitesSO>().Sites[StructureTypeEnum.EntropyStructure].Position);
        game.Play(2);
        var button = game.Scene(SceneTypeEnum.UI).Find<Button>("OpenVantorButton");
        var quest = game.Scene(SceneTypeEnum.UI).Find<Button>("QuestButton");
        // The player is already at the building, so the missing button is due to the unclaimed
        // quest and not to the distance.
        Assert.Equal(("Claim your reward", false), (quest.Find<Label>("NoteText").Text, button.ActiveInTree));
        game.Type(Key.Space); // Pays the reward of the mission and that of the quest.
        game.Play(2);
        Assert.Equal(("Roll the dice", true), (button.Find<Label>("Text").Text, button.ActiveInTree));
    }
}
