using static Quenvell.Data.MissionIDTypeEnum;

namespace Quenvell.Tests;

public sealed class SeriesBillboardTest
{
    [Fact]
    public void A_building_pays_the_reward_that_it_names_and_then_offers_what_that_has_opened()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([], Quest001Mission01, Quest001Mission02));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Build(StructureTypeEnum.EntropyStructure);
        var quests = game.Get<QuestManager>();
        quests.GetMissionByType(Quest001Mission03)!.IsCompleted = true;
        player.FlyTo(game.Get<StructureSitesSO>().Sites[StructureTypeEnum.EntropyStructure].Position);
        game.Play(2);
        var button = game.Scene(SceneTypeEnum.UI).Find<Button>("OpenVantorButton");
        Assert.Equal("Claim your reward", button.Find<Label>("Text").Text);
        game.Press(button);
        Assert.True(quests.IsClaimed(Quest001Mission03));
        game.Play(2);
        game.Press(button); // That of the whole quest.
        game.Play(2);
        Assert.Equal("Roll the dice", button.Find<Label>("Text").Text);
    }
}
