/*
 * Checks that the quest button shows the price of the site to which it leads, whichever layer the
 * player is in. The game starts just before the quest for the playable area, with or without its
 * first mission done, and this decides which price is expected. The price stays hidden until the
 * player owns enough.
 */
using static Quenvell.Data.MissionIDTypeEnum;

namespace Quenvell.Tests;

/// <summary>A building site takes its price as soon as the player rests there, so they must read the price before a press leads them there.</summary>
public sealed class SitePriceTest
{
    /// <summary>
    /// A finished first mission gives the price 25 and 1, an open one 500 and 150. Both are
    /// repeated for two layers, as the layer mustn't change them.
    /// </summary>
    [Theory]
    [InlineData(LayerTypeEnum.QGP, true, "25 1")]
    [InlineData(LayerTypeEnum.Space, true, "25 1")]
    [InlineData(LayerTypeEnum.QGP, false, "500 150")]
    [InlineData(LayerTypeEnum.Space, false, "500 150")]
    public void The_quest_button_shows_it_in_every_layer(LayerTypeEnum here, bool hasStar, string expected)
    {
        using var player = new PlayerInWorld(BegunStory.NewGame(
            BegunStory.QuestsBefore(QuestTypeEnum.quest_playable_area), hasStar ? [Quest008Mission01] : []));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Do(() => game.Get<SpaceShortcuts>().MakeBlackHole());
        game.Show(here);
        game.Play(2);
        var price = game.Scene(SceneTypeEnum.UI).Find("QuestButton")!.Find<Widget>("Price");
        Assert.False(price.Active);
        // With 1000 of each resource either price can be paid, so the same payment serves all four
        // cases.
        game.PayEach(1000, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Helium, ResourceTypeEnum.Nitrogen, ResourceTypeEnum.StarCore);
        game.Play(2);
        Assert.True(price.Active);
        // The amounts are joined in the order of their rows, such as "25 1", so a missing,
        // additional or swapped row fails too.
        Assert.Equal(expected, string.Join(' ', price.Find<ItemList>("Costs").Rows.Select(static cost => cost.Find<Label>("Amount").Text)));
    }
}
