namespace Quenvell.Tests;

public sealed class ProductPurposeTest
{
    [Theory]
    [InlineData(ResourceTypeEnum.Carbon12, true, "For silicon-28, then the blueprint of silicon-29")]
    [InlineData(ResourceTypeEnum.Carbon12, false, "")]
    [InlineData(ResourceTypeEnum.H2S, false, "20 of it with 130 star cores bring the Sulfuric Thermobionts, who then want 60 more")]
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

    [Theory]
    [InlineData("Wanted by Methanogenic Archaea", "Wanted by Methanogenic Archaea · 20 of it with 130 star cores bring the Sulfuric Thermobionts")]
    [InlineData("For the Sulfuric Thermobionts", "For the Sulfuric Thermobionts")]
    [InlineData("H₂S: 20 bring the Sulfuric Thermobionts", "20 of it with 130 star cores bring the Sulfuric Thermobionts, who then want 60 more")]
    public void The_reason_for_a_product_also_names_the_people_that_it_brings(string reason, string expected)
    {
        using var game = new PlayedGame();
        Assert.Equal(expected, game.Get<ProductPurpose>().AddSettlers(reason, ResourceTypeEnum.H2S));
    }

    [Fact]
    public void Nobody_makes_more_for_settlers_who_already_get_enough()
    {
        using var game = new PlayedGame();
        game.Pay(ResourceTypeEnum.H2S, 20);
        var purpose = game.Get<ProductPurpose>();
        Assert.DoesNotContain(purpose.TellSettlers(ResourceTypeEnum.H2S), purpose.Find(ResourceTypeEnum.H2S));
    }

    [Fact]
    public void A_people_without_a_planet_is_promised_for_when_the_planet_is_done_and_its_first_wish_stays_in_sight()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        var (experience, purpose) = (game.Get<ExperienceManager>(), game.Get<ProductPurpose>());
        while (experience.CurrentPlayerLevel < 12) game.Fire(new ExperienceSignal { Experience = experience.MissingExperience });
        game.Pay(ResourceTypeEnum.StarCore, 200);
        Assert.Equal("30 of it and a rocky planet bring the Silicon Biofilms, who then want 40 more", Tell());
        player.Build();
        Assert.Matches(@"^30 of it and your Ferrum Core \(\w+ at [\d:]+\) bring the Silicon Biofilms, who then want 40 more$", Tell());
        Assert.Matches(@"^30 bring the Silicon Biofilms \w+ at [\d:]+$", purpose.Find(ResourceTypeEnum.SiO2, isBrief: true).First());
        game.Pay(ResourceTypeEnum.SiO2, 30);
        Assert.StartsWith("40 more for the Silicon Biofilms, who wait for your Ferrum Core", Tell(), StringComparison.Ordinal);
        Assert.Equal(40, purpose.CountForSettlers(ResourceTypeEnum.SiO2));

        string Tell() => purpose.Find(ResourceTypeEnum.SiO2).First();
    }

    [Fact]
    public void A_product_is_for_what_a_town_wishes_for_now()
    {
        using var game = new PlayedGame();
        var town = new CivilizationData { UID = "home", CivilizationType = CivilizationTypeEnum.MethanogenicArchaea };
        game.Do(() => game.Get<CivilizationManager>().GetDataFromSave().Add(town));
        var (index, wish) = game.Get<TownWishes>().GetAll(town).Index().First(static asked => asked.Item.DeliveryResourceType == ResourceTypeEnum.Carbon13);
        Assert.Empty(game.Get<ProductPurpose>().Find(ResourceTypeEnum.Carbon12)); // Nobody could make carbon-13 of it yet.
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon13));
        Assert.Equal([$"For {wish.Value} carbon-13, wanted by Methanogenic Archaea"], game.Get<ProductPurpose>().Find(ResourceTypeEnum.Carbon12));
        game.Pay(wish.DeliveryResourceType, wish.Value);
        game.Do(() => game.Get<TownWishes>().Grant(town.UID, index));
        Assert.DoesNotContain("carbon-13", string.Concat(game.Get<ProductPurpose>().Find(ResourceTypeEnum.Carbon12)), StringComparison.Ordinal);
    }
}
