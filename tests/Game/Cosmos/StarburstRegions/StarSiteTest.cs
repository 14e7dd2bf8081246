/*
 * Follows a region from its centre to a site and on to a star, and checks what is paid, kept and
 * given back. Configure turns the centre into a site, deliveries fill it in parts, and a complete
 * site disappears in favour of a solar system. Black holes open further sites in their area with
 * the star type of the region. Restarts between the steps show that each stage survives in the
 * save data.
 */
namespace Quenvell.Tests;

/// <summary>From the first region to the first star, the star can always be paid, whatever the order of payments and departures.</summary>
public sealed class StarSiteTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_new_game_has_one_region_also_after_a_restart()
    {
        var first = _player.Region.UID;
        _player.Restart();
        Assert.Equal(first, Assert.Single(Game.Get<StarburstRegionManager>().GetDataFromSave()).UID);
        // A region that is not yet set up has a centre but no site in the sector.
        Assert.Equal((1, 0), (_player.Count(GameEntityTypeEnum.StarburstRegionCenter), _player.Count(GameEntityTypeEnum.PreBuildSimplifiedSolarSystem)));
    }

    [Fact]
    public void A_region_is_set_up_once_and_its_star_is_paid_in_parts()
    {
        _player.Configure(_player.Region);
        // The repetition is the point: a second request must neither add a site nor replace the
        // first.
        _player.Configure(_player.Region);
        var site = Assert.Single(_player.Sites);
        Game.Play(0.5);
        Assert.Equal((0, 1), (_player.Count(GameEntityTypeEnum.StarburstRegionCenter), _player.Count(GameEntityTypeEnum.PreBuildSimplifiedSolarSystem)));
        Assert.Equal(_player.Region.UID, site.UID);

        var price = Game.Get<StructureManager>().GetStructureResources(StructureTypeEnum.StarPopulationIII);
        var (hydrogen, helium) = (price[ResourceTypeEnum.Hydrogen], price[ResourceTypeEnum.Helium]);
        // Brings 50 too little hydrogen and 80 too much helium. The site takes helium only up to
        // its price and stays open for the missing hydrogen.
        _player.Deliver(site.WorldPosition, hydrogen - 50, helium + 80);
        _player.Restart();
        Assert.Equal((hydrogen - 50, helium), (_player.Sites[0].Resources[ResourceTypeEnum.Hydrogen], _player.Sites[0].Resources[ResourceTypeEnum.Helium]));

        var built = Game.Listen<StructureBuildSignal>();
        // Of these 70 the site needs 50, so 20 remain. The 80 helium left over from the first
        // delivery are still owned after the restart.
        _player.Deliver(site.WorldPosition, 70, 0);
        Assert.Equal((20, 80), (Game.Owned(ResourceTypeEnum.Hydrogen), Game.Owned(ResourceTypeEnum.Helium)));
        Assert.Equal((site.UID, "GalaxySector0", null), (Assert.Single(built).UID, built[0].ParentUID, built[0].OtherRelationUID));
        Game.Play(0.5);
        Assert.Equal((1, 0), (_player.Count(GameEntityTypeEnum.SimplifiedSolarSystem), _player.Count(GameEntityTypeEnum.PreBuildSimplifiedSolarSystem)));
    }

    [Fact]
    public void A_star_that_was_paid_when_the_game_ended_gets_its_system()
    {
        _player.Configure(_player.Region);
        var site = Assert.Single(_player.Sites);
        Game.Pay(ResourceTypeEnum.Hydrogen, 1000);
        Game.Pay(ResourceTypeEnum.Helium, 1000);
        _player.FlyTo(Vector3.Zero);
        // Stops as soon as the site has gone, so that the restart falls between the payment and
        // the finished system. The next start has to build the system from what was saved.
        Game.PlayUntil(() => _player.Sites.Count == 0);
        // Uses the site object held since before the payment, as the list no longer contains it.
        Assert.Equal(0, Game.Get<StarSites>().GetMissing(site, ResourceTypeEnum.Hydrogen, Game.Get<StarSites>().CostMultiplier));
        _player.Restart();
        Game.Play(2);
        var system = Assert.Single(Game.Get<SolarSystemController>().GetDataFromSave());
        Assert.Equal((_player.Region.UID, "GalaxySector0"), (system.UID, system.ParentUID));
    }

    /// <summary>
    /// The state that opens sites depends on the area: the first has them for the two lower states
    /// and none for the central one, the second only for the plain black hole.
    /// </summary>
    [Theory]
    [InlineData(0, BlackHoleStateEnum.BlackHole, 5)]
    [InlineData(0, BlackHoleStateEnum.SupermassiveBlackHole, 5)]
    [InlineData(0, BlackHoleStateEnum.CentralBlackHole, 0)]
    [InlineData(1, BlackHoleStateEnum.BlackHole, 5)]
    [InlineData(1, BlackHoleStateEnum.SupermassiveBlackHole, 0)]
    public void A_black_hole_opens_the_sites_of_its_area_and_its_stars_belong_to_it(int area, BlackHoleStateEnum state, int sites)
    {
        // Adds a region in area 1, about 7500 from the middle. Its place in the saved list is then
        // 1 too, so area can serve as the index below.
        Game.Do(() => Game.Get<StarburstRegionManager>().AddCentre("GalaxySector0", 1, new Vector3(5303, 0, 5303)));
        var region = Game.Get<StarburstRegionManager>().GetDataFromSave()[area];
        region.StarType = StructureTypeEnum.StarPopulationIIBlueStraggler;
        Game.Fire(new UpgradeBlackHoleStateAfterUpgrade { UID = region.UID, State = state });
        Assert.Equal(sites, _player.Sites.Count);
        Assert.All(_player.Sites, site => Assert.Equal((region.UID, region.StarType), (site.BlackHoleUID, site.StructureType)));
    }

    [Fact]
    public void The_second_blue_straggler_costs_twice_as_much_as_the_first()
    {
        _player.Region.StarType = StructureTypeEnum.StarPopulationIIBlueStraggler;
        Game.Fire(new UpgradeBlackHoleStateAfterUpgrade { UID = _player.Region.UID, State = BlackHoleStateEnum.BlackHole });
        var price = Game.Get<StructureManager>().GetStructureResources(_player.Region.StarType);
        // Four times the price covers both stars with one share left: 4 - 1 = 3 after the first, 3
        // - 2 = 1 after the second.
        foreach (var (resource, amount) in price) Game.Pay(resource, 4 * amount);

        foreach (var left in (int[])[3, 1])
        {
            var sites = _player.Sites;
            _player.FlyTo(sites[0].WorldPosition);
            // Compares a new reading of the sites with the list taken before the flight, so each
            // round ends with exactly one payment finished.
            Game.PlayUntil(() => _player.Sites.Count < sites.Count);
            Assert.All(price, cost => Assert.Equal(left * cost.Value, Game.Owned(cost.Key)));
        }
    }

    [Fact]
    public void A_site_whose_price_has_fallen_below_what_was_paid_is_complete_and_gives_back_the_rest()
    {
        _player.Configure(_player.Region);
        // Makes a copy of the price, because the next line adds 50 and would otherwise change the
        // amounts of the original dictionary.
        _player.Sites[0].Resources = new(Game.Get<StructureManager>().GetStructureResources(_player.Sites[0].StructureType));
        _player.Sites[0].Resources[ResourceTypeEnum.Hydrogen] += 50;
        Game.Fire(new RegisterTimeSignal { UID = nameof(ResourceTypeEnum.Boost2), Id = CompletedActionTypeEnum.Boost, Duration = 60 });
        // Delivers nothing. The visit alone makes the site compare what it holds with the price
        // and close.
        _player.Deliver(Vector3.Zero, 0, 0);
        Assert.Empty(_player.Sites);
        // The 50 above the full price come back, although the player brought none on this visit.
        Assert.Equal(50, Game.Owned(ResourceTypeEnum.Hydrogen));
    }
}
