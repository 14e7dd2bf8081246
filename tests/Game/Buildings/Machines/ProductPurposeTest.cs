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
}
