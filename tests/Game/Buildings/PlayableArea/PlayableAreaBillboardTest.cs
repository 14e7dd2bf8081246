/*
 * Buys a larger area with the button on its card, then follows the card and the border while the
 * area grows. The price and the level change first, the reach and the card later, so the test
 * looks twice, after 2 and after 12 seconds.
 */
namespace Quenvell.Tests;

public sealed class PlayableAreaBillboardTest
{
    [Fact]
    public void A_larger_area_is_paid_once_and_the_card_returns_when_the_player_has_seen_it_grow()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_upgrade_blackhole)));
        var game = player.Game;
        var area = game.Get<PlayableAreaManager>();
        game.Load(SceneTypeEnum.UI);
        game.Build(StructureTypeEnum.PlayableAreaStructure);
        // The 5 extra oxygen must be left at the end, which shows that the price was taken exactly
        // once.
        game.Pay(ResourceTypeEnum.Oxygen, area.NextLevelRequirements[ResourceTypeEnum.Oxygen] + 5);
        player.FlyTo(game.Get<StructureSitesSO>().Sites[StructureTypeEnum.PlayableAreaStructure].Position);
        game.Play(2);
        var card = game.Scene(SceneTypeEnum.UI).Find<Widget>("PlayableAreaBillboard");
        var before = area.Reach;
        game.Press(card.Find<Button>("UpgradeArea"));
        game.Play(2);
        // The level is already 1 here, but the reach is still the old one and the card is hidden.
        Assert.Equal((1, 5, false, before), (area.CurrentStructureLevel, game.Owned(ResourceTypeEnum.Oxygen), card.Active, area.Reach));
        game.Play(10);
        Assert.Equal((true, true, false), (card.Active, area.Reach > before, area.IsGrowing));
        Assert.False(card.Find<Button>("UpgradeArea").Interactable);
    }
}
