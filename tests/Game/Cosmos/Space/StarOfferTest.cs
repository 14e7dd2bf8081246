/*
 * Reads the text of the first suggestion for missing oxygen before and after the black hole comes
 * to need hydrogen. Only then does the sign warn that a star would use it up.
 */
using static Quenvell.Data.QuestTypeEnum;

namespace Quenvell.Tests;

public sealed class StarOfferTest
{
    [Fact]
    public void The_player_reads_that_a_star_takes_what_the_black_hole_needs()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame(BegunStory.QuestsBefore(quest_upgrade_blackhole), MissionIDTypeEnum.Quest009Mission01));
        var game = player.Game;
        game.Do(() => game.Get<SpaceShortcuts>().MakeBlackHole());
        game.Show(LayerTypeEnum.Space);
        game.Pay(ResourceTypeEnum.Helium, 5000);
        game.Pay(ResourceTypeEnum.Hydrogen, 2600);
        Assert.Equal("A star leaves oxygen", Sign());
        // Sets the progress directly instead of building the stars. The stocks stay as they are,
        // so the warning can come only from the progress.
        game.Get<BlackHoleMediator>().GetDataFromSave()[0].Progress = game.Get<BlackHoleUpgrades>().StarsNeeded;
        game.Play(2);
        Assert.Equal("A star leaves oxygen: takes hydrogen that you still need", Sign());

        string Sign() => game.Get<SpaceSupplies>().Find(ResourceTypeEnum.Oxygen, 100)[0].Text;
    }
}
