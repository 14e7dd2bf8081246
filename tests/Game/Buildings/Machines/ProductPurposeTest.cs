namespace Quenvell.Tests;

public sealed class ProductPurposeTest
{
    [Theory]
    [InlineData(ResourceTypeEnum.Carbon12, true, "For Silicon-28, then the blueprint of Silicon-29")]
    [InlineData(ResourceTypeEnum.Carbon12, false, "")]
    [InlineData(ResourceTypeEnum.H2S, false, "Wanted by Sulfuric Thermobionts")]
    public void A_product_says_which_research_or_people_needs_it(ResourceTypeEnum product, bool hasStation, string expected)
    {
        using var game = new PlayedGame();
        if (hasStation) game.Build(StructureTypeEnum.ResearchStationStructure);
        foreach (var recipe in game.Get<BlueprintManager>().Blueprints)
            if (recipe.MainProduct != ResourceTypeEnum.Silicon29) game.Fire(new BlueprintUnlockSignal(recipe.Type));

        Assert.Equal(expected, string.Join(", ", game.Get<ProductPurpose>().Find(product)));
    }

    [Theory]
    [InlineData(29, true)]
    [InlineData(30, false)]
    public void A_product_is_no_longer_wanted_once_the_player_has_enough_for_the_towns(int owned, bool isWanted)
    {
        using var game = new PlayedGame();
        game.Do(() => game.Get<CivilizationManager>().GetDataFromSave().Add(new() { UID = "home", CivilizationType = CivilizationTypeEnum.PhosphoBacteria }));
        game.Pay(ResourceTypeEnum.Phosphorus31, owned);
        Assert.Equal(isWanted, game.Get<ProductPurpose>().Find(ResourceTypeEnum.Phosphorus31).Contains("Wanted by Phospho Bacteria"));
    }
}
