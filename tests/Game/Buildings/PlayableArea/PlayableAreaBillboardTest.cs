using static Quenvell.Data.MissionIDTypeEnum;

namespace Quenvell.Tests;

public sealed class PlayableAreaBillboardTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_larger_universe_that_costs_all_oxygen_takes_a_second_press_unless_the_mission_asks_for_it(bool isAsked)
    {
        var story = isAsked
            ? BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_playable_area), Quest008Mission01, Quest008Mission02)
            : BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_upgrade_blackhole));
        using var player = new PlayerInWorld(story);
        var game = player.Game;
        var area = game.Get<PlayableAreaManager>();
        game.Load(SceneTypeEnum.UI);
        game.Build(StructureTypeEnum.PlayableAreaStructure);
        game.Pay(ResourceTypeEnum.Oxygen, area.NextLevelRequirements[ResourceTypeEnum.Oxygen]);
        player.FlyTo(game.Get<StructureSitesSO>().Sites[StructureTypeEnum.PlayableAreaStructure].Position);
        game.Play(4);
        var button = game.Scene(SceneTypeEnum.UI).Find("PlayableAreaBillboard")!.Find<Button>("UpgradeArea");
        game.Press(button);
        Assert.Equal(isAsked ? 1 : 0, area.CurrentStructureLevel);
        if (!isAsked) game.Press(button);
        Assert.Equal(1, area.CurrentStructureLevel);
    }
}
