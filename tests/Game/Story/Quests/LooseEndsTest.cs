/*
 * Checks which loose end the game recommends, how it counts progress on one and what it pays. The
 * tests change the player's buildings, recipes or resources and then ask LooseEnds again, so its
 * answers have to follow the current state. A loose end is recognised by its Paid flag, which
 * GameManager can also set directly. Choosing one reaches beyond LooseEnds: TownWishes and
 * SpareResources then hold back what it costs.
 */
namespace Quenvell.Tests;

public sealed class LooseEndsTest
{
    [Fact]
    public void The_player_begins_with_something_to_do_instead_of_what_is_done_already()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Build(StructureTypeEnum.ResearchStationStructure);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        game.FindProducts(static _ => true);
        var ends = game.Get<LooseEnds>();
        Assert.Equal(2, ends.FindAll().Count(ends.IsUnpaid));
        Assert.Equal(GameManagerSavableFlagKeysEnum.WasPaidForPeoples, ends.Find().Paid);
    }

    /// <summary>
    /// One level below the maximum there is still a next level with a price. Once exactly that
    /// price has been added, Find has to turn to the universe.
    /// </summary>
    [Fact]
    public void The_player_is_led_to_a_larger_universe_only_when_its_price_is_near()
    {
        using var game = new PlayedGame(BegunStory.Told);
        var area = game.Get<PlayableAreaManager>();
        area.SetStructureLevel(area.MaxStructureLevel - 1);
        var ends = game.Get<LooseEnds>();
        var universe = ends.FindAll().Single(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForUniverse);
        Assert.NotEqual(universe.Paid, ends.Find().Paid);
        game.Fire(ResourcesSignal.Add(new Dictionary<ResourceTypeEnum, int>(area.NextLevelRequirements)));
        Assert.Equal(universe.Paid, ends.Find().Paid);
    }

    [Fact]
    public void Towns_leave_the_player_the_price_of_a_larger_universe_if_the_player_chooses_it()
    {
        using var game = new PlayedGame(BegunStory.Told);
        var area = game.Get<PlayableAreaManager>();
        area.SetStructureLevel(area.MaxStructureLevel - 1);
        // Half of the iron is in hand, and the camp costs a tenth of the price. Before the choice
        // nothing is held back, so both the camp and the town's wish pass; after it the same two
        // are refused.
        game.Pay(ResourceTypeEnum.Iron, area.NextLevelRequirements[ResourceTypeEnum.Iron] / 2);
        var wish = new CivilizationBasicTaskSO { DeliveryResourceType = ResourceTypeEnum.Iron, Value = 1 };
        var camp = new Dictionary<ResourceTypeEnum, int> { [ResourceTypeEnum.Iron] = area.NextLevelRequirements[ResourceTypeEnum.Iron] / 10 };
        Assert.Equal((true, ""), (game.Get<TownWishes>().CanSpare(wish), game.Get<SpareResources>().TellSaved(camp)));
        var ends = game.Get<LooseEnds>();
        ends.Choose(ends.FindAll().Single(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForUniverse));
        game.Play(2);
        Assert.Equal(
            (false, "You are saving iron for \"Grow the universe\""), (game.Get<TownWishes>().CanSpare(wish), game.Get<SpareResources>().TellSaved(camp)));
        Assert.Equal("", game.Get<SpareResources>().TellSaved(new() { [ResourceTypeEnum.Iron] = 1 })); // This hardly delays the goal.
    }

    [Fact]
    public void A_long_loose_end_pays_at_each_stage_and_at_its_end()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.FindProducts(static _ => true);
        var ends = game.Get<LooseEnds>();
        var isotopes = ends.FindAll().First(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForIsotopes);
        // The rewards are listed before the first claim, because an end whose flag is set lists
        // only a single reward of 0, as the next test shows.
        var rewards = ends.FindRewards(isotopes).Select(static reward => reward.Experience).ToList();
        var paid = game.Listen<ExperienceSignal>();
        // Presses after the last stage must pay nothing: with three rewards, say, six of the nine
        // would have to stay without effect for the lists to match.
        for (var press = 0; press < 9; press++) game.Do(() => ends.Claim(isotopes));
        Assert.True(rewards.Count > 1);
        Assert.Equal(rewards, paid.Select(static gain => gain.Experience));
    }

    [Fact]
    public void A_loose_end_that_an_older_version_has_paid_shows_no_further_prize()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Get<GameManager>().SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.WasPaidForIsotopes, true);
        var ends = game.Get<LooseEnds>();
        var isotopes = ends.FindAll().First(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForIsotopes);
        Assert.Equal(0, Assert.Single(ends.FindRewards(isotopes)).Experience);
    }

    [Fact]
    public void An_isotope_that_the_player_could_make_counts_once_they_have_made_it()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Build(StructureTypeEnum.HadronColliderStructure);
        // Leaves carbon-12 as the one open isotope, so All minus Done is 1. Owning a single one
        // brings that to 0.
        game.FindProducts(static recipe => recipe.MainProduct != ResourceTypeEnum.Carbon12);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon12));
        Assert.Equal((1, ResourceTypeEnum.Carbon12), Find());
        game.Pay(ResourceTypeEnum.Carbon12, 1);
        Assert.Equal(0, Find().Left);

        (int Left, ResourceTypeEnum? Next) Find()
        {
            var isotopes = game.Get<LooseEnds>().FindAll().Single(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForIsotopes);
            return (isotopes.All - isotopes.Done, isotopes.IsDone ? null : isotopes.Errand?.Resource);
        }
    }
}
