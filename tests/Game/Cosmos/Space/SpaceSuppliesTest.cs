/*
 * Asks SpaceSupplies what a player who lacks an element should do, and checks the first
 * suggestion. The tests vary the missing amount or the player's means, because a source is worth
 * naming only if it covers enough of the lack.
 */
namespace Quenvell.Tests;

public sealed class SpaceSuppliesTest
{
    [Theory]
    [InlineData(ResourceTypeEnum.Nickel, 50, "Star core")]
    [InlineData(ResourceTypeEnum.Nickel, 5000, "Free region")]
    [InlineData(ResourceTypeEnum.Carbon, 50, "Free region")]
    public void A_player_who_lacks_an_element_is_led_to_a_core_only_if_a_good_part_of_it_lies_there(ResourceTypeEnum element, double missing, string expected)
    {
        using var there = new PlayerInSpace();
        there.BuildStar();
        var star = there.Game.Get<StarMediator>().GetDataFromSave("star")!;
        star.CurrentStarState = StarStateEnum.StarCore;
        // Ten particles of nickel are enough for a lack of 50 but not of 5000, and they are no
        // help with carbon, so only the first case leads to the core.
        star.PersistentParticlesToCollect = new() { [ParticleTypeEnum.Nickel] = 10 };
        Assert.Equal(expected, there.Game.Get<SpaceSupplies>().Find(element, missing)[0].Name);
    }

    /// <summary>
    /// The people and the stock stay the same in both cases. Only the lack grows a hundredfold, and
    /// then the trade is no longer the first suggestion.
    /// </summary>
    [Theory]
    [InlineData(5_000, "Earn oxygen")]
    [InlineData(500_000, "Free region: to the sector")]
    public void A_player_who_lacks_an_element_is_led_to_a_people_that_pays_a_good_part_of_it(double missing, string expected)
    {
        using var there = new PlayerAtRemnant();
        var planet = there.Finish();
        there.Game.Get<BlackHoleMediator>().GetDataFromSave().Add(new BlackHoleData { UID = "hole", ParentUID = GalaxySectorData.FirstUID });
        there.Game.Fire(new CreateCivilizationSignal
        {
            UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = CivilizationTypeEnum.MethanogenicArchaea,
        });
        there.Game.Pay(ResourceTypeEnum.Carbon, 3000);
        Assert.Equal(expected, there.Game.Get<SpaceSupplies>().Find(ResourceTypeEnum.Oxygen, missing)[0].Name);
    }

    [Fact]
    public void A_player_who_lacks_much_of_an_element_reads_which_affordable_planet_brings_it()
    {
        using var there = new PlayerAtRemnant(StructureTypeEnum.NeutronStar);
        Assert.Equal("Free orbit", Sign());
        // Nothing but the means changes here: the lack stays 5000, and the sign now adds the name
        // of a planet that can be paid.
        there.Game.PayEach(2000, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Silicon, ResourceTypeEnum.Oxygen);
        Assert.Equal("Free orbit: Ferrum Core", Sign());
        for (var i = 0; i < 3; i++) there.Build(category: 1);
        Assert.Equal("Free orbit", Sign()); // When another planet would be finished, the player has nearly enough.

        string Sign() => there.Game.Get<SpaceSupplies>().Find(ResourceTypeEnum.Nickel, 5000)[0].Text;
    }

    /// <summary>A new star needs its whole life until its planets produce something.</summary>
    [Fact]
    public void The_player_is_not_led_to_a_new_star_for_what_their_planets_bring_sooner()
    {
        using var there = new PlayerAtRemnant();
        var product = there.Planets.GetCategory(there.Finish())!.ResourcesProduction.Keys.First();
        there.Game.Pay(ResourceTypeEnum.Nucleon, 100_000); // Supplies for the planet.
        // One second more than a minute, so the income has been calculated at least once before
        // the question is asked.
        there.Game.Play(61); // The income is calculated once a minute.
        Assert.Equal(SpaceGoalEnum.None, there.Game.Get<SpaceSupplies>().FindKind(product, 1));
        // The counterpart of the line above: a billion is too much to wait for, so a None for
        // every amount would fail.
        Assert.NotEqual(SpaceGoalEnum.None, there.Game.Get<SpaceSupplies>().FindKind(product, 1_000_000_000));
    }
}
