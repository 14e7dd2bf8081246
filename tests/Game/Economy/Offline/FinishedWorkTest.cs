namespace Quenvell.Tests;

public sealed class FinishedWorkTest
{
    [Theory]
    [InlineData(false, 15, "Made by the collider", false)]
    [InlineData(true, 15, "15 more wanted by Phospho Bacteria", false)]
    [InlineData(true, 40, "30 wanted by Phospho Bacteria", true)]
    public void Finished_work_names_the_town_that_wants_it_and_leads_there_if_that_is_enough(bool hasTown, int owned, string gain, bool leadsToTown)
    {
        using var game = new PlayedGame();
        var planet = new PlanetData { UID = "home" };
        game.Do(() =>
        {
            game.Get<PlanetManager>().GetDataFromSave().Add(planet);
            if (hasTown) game.Get<CivilizationManager>().GetDataFromSave().Add(new() { UID = "home", CivilizationType = CivilizationTypeEnum.PhosphoBacteria });
        });
        game.Pay(ResourceTypeEnum.Phosphorus31, owned);
        var made = new Promise(PromiseKindEnum.Product, "15 phosphorus-31", "Made by the collider") { Resource = ResourceTypeEnum.Phosphorus31, Amount = 15 };

        var told = game.Get<FinishedWork>().Tell(made);
        Assert.Equal("15 phosphorus-31 are done", told.Name);
        Assert.Equal(gain, told.Gain);
        Assert.Equal(leadsToTown ? planet : null, told.Planet);
    }

    [Fact]
    public void A_star_core_is_no_news_once_the_player_has_used_it()
    {
        using var game = new PlayedGame();
        var star = new StarData { StarUID = "star", CurrentStarState = StarStateEnum.StarCore };
        var report = new AbsenceReport(new AbsenceData()) { Ready = [new Promise(PromiseKindEnum.Star, "Grenovei's core", "") { Star = star }] };
        Assert.Equal("Grenovei's core", game.Get<NewsChoice>().Find(report).Headline?.Name);
        star.CurrentStarState = StarStateEnum.SupernovaRemnant;
        Assert.NotEqual("Grenovei's core", game.Get<NewsChoice>().Find(report).Headline?.Name);
    }

    [Fact]
    public void A_product_is_no_news_while_the_player_lets_the_machine_make_more_of_it()
    {
        using var game = new PlayedGame();
        game.Build(StructureTypeEnum.HadronColliderStructure);
        game.Pay(ResourceTypeEnum.Helium, 100);
        var report = new AbsenceReport(new AbsenceData())
        {
            Ready = [new Promise(PromiseKindEnum.Product, "15 carbon-12", "") { Resource = ResourceTypeEnum.Carbon12, Amount = 15 }],
        };
        Assert.True(IsTold());
        Assert.True(game.Get<HadronColliderManager>().TryStart(game.Get<BlueprintManager>().FindRecipe(ResourceTypeEnum.Carbon12)!));
        Assert.False(IsTold());
        Assert.Equal(15, report.Gains[ResourceTypeEnum.Carbon12]);

        bool IsTold() => game.Get<NewsChoice>().Find(report).Others.Any(static news => news.Name == "15 carbon-12 are done");
    }
}
