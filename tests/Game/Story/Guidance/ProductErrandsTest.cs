/*
 * Checks that a player who lacks only the recipe for silicon-29 is led through the ingredients of
 * its research one after another, and to the recipe itself once they are in stock.
 */
namespace Quenvell.Tests;

public sealed class ProductErrandsTest
{
    [Fact]
    public void A_player_who_looks_for_the_last_recipe_is_led_to_what_its_research_takes()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Build(StructureTypeEnum.ResearchStationStructure, StructureTypeEnum.HadronColliderStructure);
        game.FindProducts(static recipe => recipe.MainProduct != ResourceTypeEnum.Silicon29);
        var ends = game.Get<LooseEnds>();
        ends.Choose(ends.FindAll().Single(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForIsotopes));
        game.Pay(ResourceTypeEnum.Oxygen16, 100);
        // Oxygen-16 is already paid, so only these two remain. Paying each moves the search on.
        foreach (var next in (ResourceTypeEnum[])[ResourceTypeEnum.Carbon12, ResourceTypeEnum.Silicon28])
        {
            Assert.Equal((next, 100), game.Get<WantedProduct>().Find());
            game.Pay(next, 100);
        }

        Assert.Equal(ResourceTypeEnum.Silicon29, game.Get<WantedProduct>().Find()?.Resource);
    }
}
